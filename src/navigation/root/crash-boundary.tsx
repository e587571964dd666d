/*
 * Replaces the app with a message page once drawing fails, and passes the error on.
 */
import {Component, type ReactNode} from 'react';
import {appInfo} from '@/navigation/root/app-info';
import {MessagePage} from '@/navigation/root/message-page';
import {restartApp} from '@/platform/restart';

interface CrashBoundaryProps {
  onCrash: (error: unknown) => void;
  children: ReactNode;
}

/** Hears of errors in drawing the app, which a phone would otherwise answer by closing it. */
export class CrashBoundary extends Component<CrashBoundaryProps, {hasCrashed: boolean}> {
  /**
   * Nothing here sets it back to false; the way out is the restart.
   */
  override state = {hasCrashed: false};

  /**
   * React calls this while drawing, so it may only return state.
   */
  static getDerivedStateFromError() {
    return {hasCrashed: true};
  }

  /**
   * Runs after the fallback is committed, where side effects are allowed.
   */
  override componentDidCatch(error: unknown) {
    this.props.onCrash(error);
  }

  override render() {
    if (!this.state.hasCrashed) return this.props.children;
    return (
      <MessagePage
        title={`${appInfo.displayName} has stopped`}
        text="Your keys and settings are still on this device."
        button="Start again"
        onPress={restartApp}
      />
    );
  }
}
