import { Component, type ReactNode } from 'react';
import { logError } from '@/base/errorLog';

interface ErrorBoundaryProps {
  /** What is drawn inside, for the error log. */
  name: string;
  /** Drawn in place of what broke; nothing without it. `retry` draws the children anew. */
  instead?: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** Keeps an error made while drawing to the part of the page where it happened. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: Error): void {
    logError(`draw ${this.props.name}`, error);
  }

  private readonly retry = (): void => this.setState({ hasFailed: false });

  override render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    return this.props.instead?.(this.retry) ?? null;
  }
}
