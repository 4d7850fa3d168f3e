/** In pixels. Series are drawn in a frame whose y counts upwards from the bottom edge. */
export interface Point {
  x: number
  y: number
}
