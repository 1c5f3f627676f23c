import { Component, createContext, type ReactNode } from 'react';

export interface BoundaryProps {
  /** The screen's name, which also holds for what stands within. What breaks without one lies above the screens. */
  name?: string;
  /** Draws what stands in place of children that broke; `retry` begins anew with them. Nothing if not given. */
  fallback?: (retry: () => void) => ReactNode;
  onBroken?: () => void;
  /** The children stand again. */
  onRetried?: () => void;
  children?: ReactNode;
}

/** Where a bundle hears what broke: by name alone, since an error's words may hold a user's data. */
export const breakage = { report: (_name?: string): void => {} };

const Name = createContext<string | undefined>(undefined);

/** Keeps an error while drawing to the part of the app that it belongs to. */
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
