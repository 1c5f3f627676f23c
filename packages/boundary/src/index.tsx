import { Component, createContext, type ReactNode } from 'react';

export interface BoundaryProps {
  /** The screen's name, also for the boundaries inside it. Errors outside all screens have no name. */
  name?: string;
  /** Draws a replacement for broken children; `retry` mounts them again. Without it nothing is drawn. */
  fallback?: (retry: () => void) => ReactNode;
  onBroken?: () => void;
  /** Called when `retry` has mounted the children again. */
  onRetried?: () => void;
  children?: ReactNode;
}

/** A bundle sets `report` to hear of errors. It only gets a name: the error may contain a user's data. */
export const breakage = { report: (_name?: string): void => {} };

const Name = createContext<string | undefined>(undefined);

/** Catches errors of its children while they are drawn, so that the rest of the app goes on. */
export class Boundary extends Component<BoundaryProps, { isBroken: boolean }> {
  static contextType = Name;
  static getDerivedStateFromError = () => ({ isBroken: true });

  state = { isBroken: false };

  private get name() {
    return this.props.name ?? (this.context as string | undefined);
  }

  componentDidCatch() {
    breakage.report(this.name);
    this.props.onBroken?.();
  }

  private retry = () => this.setState({ isBroken: false }, this.props.onRetried);

  render() {
    const { fallback, children } = this.props;
    return this.state.isBroken ? fallback?.(this.retry) : <Name value={this.name}>{children}</Name>;
  }
}
