export interface Edge {
  left: number;
  right: number;
  top: number;
  bottom: number;
}
export interface Size {
  width: number;
  height: number;
}

/** Where an element rests after its release: at the nearer side, between the top and bottom edge. */
export function dockAt(at: { x: number; y: number }, size: Size, edge: Edge, window: Size) {
  const usable = window.width - edge.left - edge.right;
  const y = Math.min(Math.max(at.y, edge.top), window.height - size.height - edge.bottom);
  const isRight = at.x + size.width / 2 >= usable / 2;
  return {
    to: { x: isRight ? usable - size.width - edge.right : edge.left, y },
    position: isRight ? ('right' as const) : ('left' as const),
  };
}
