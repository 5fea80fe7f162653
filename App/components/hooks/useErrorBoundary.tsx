import { Component, type ErrorInfo, type ReactNode, useState } from 'react';

interface Catcher {
  onDidCatch: (error: unknown, errorInfo: ErrorInfo) => void;
}

/** Makes a component that shows nothing in place of children that fail, and says what happened. */
export const createWrappedErrorBoundary = ({ onDidCatch }: Catcher) =>
  class UseErrorBoundaryWrapper extends Component<{ children?: ReactNode }, { hasFailed: boolean }> {
    override state = { hasFailed: false };

    static getDerivedStateFromError = () => ({ hasFailed: true });

    override componentDidCatch(error: unknown, errorInfo: ErrorInfo) {
      onDidCatch(error, errorInfo);
    }

    override render() {
      return this.state.hasFailed ? null : this.props.children;
    }
  };

interface Failure {
  didCatch: boolean;
  error: unknown;
  errorInfo: ErrorInfo | null;
}

/** Put what may fail into the boundary, and something else on the screen once it has. There is no way back. */
export const useErrorBoundary = () => {
  const [failure, setFailure] = useState<Failure>({ didCatch: false, error: null, errorInfo: null });
  const [ErrorBoundary] = useState(() =>
    createWrappedErrorBoundary({
      onDidCatch: (error, errorInfo) => setFailure({ didCatch: true, error, errorInfo }),
    }),
  );
  return { ErrorBoundary, ...failure };
};
