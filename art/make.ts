import './make-pictures'
import './make-drawings'
import './make-animations'
import './make-icons'
