/** How a pull past the top edge is followed by a refresh control. */
export interface Pull {
  /** Whether a pull would be taken now. */
  readonly ready: boolean;
  /** The finger has pulled this far past the edge. */
  follow(distance: number): void;
  release(): void;
}
