import './make-pictures'
import './make-icons'
import './make-animations'
import './make-icons'
