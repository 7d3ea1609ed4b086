import './make-pictures'
import './make-animations'
