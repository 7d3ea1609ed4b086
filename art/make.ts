import './make-pictures'
import './make-animations'
import './make-icons'
