import {drawing} from '../drawing'

export default drawing(50, 50, '0 0 120 120', [
  ["M10 10h100v30L62.5 80H110v30H10V80l47.5-40H10Z","#feda4a","#000",8.75],
  ["M57.5 40h20m-15 40h-20",0,"#000",7],
])
