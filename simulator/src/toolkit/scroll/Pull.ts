/** How a refresh control follows a pull beyond the top edge. */
export interface Pull {
  /** Whether the control can be pulled now. */
  readonly ready: boolean;
  /** Called with how far the finger has pulled beyond the edge. */
  follow(distance: number): void;
  release(): void;
}
