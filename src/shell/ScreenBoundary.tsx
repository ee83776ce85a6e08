import { Component, type ReactNode } from 'react';
import { t } from '../i18n/t';
import { logPost } from '../network/remoteLog';
import { PlainPage } from './PlainPage';

type Props = { name: string; children: ReactNode };

/** A screen that can't be drawn leaves a page with ways on, and every other screen as it is. */
export class ScreenBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  /** Without the error's words: they may quote what was to be drawn. */
  componentDidCatch(error: Error): void {
    logPost(`${this.props.name} can't be drawn: ${error.name}`);
  }

  render(): ReactNode {
    if (!this.state.hasFailed) return this.props.children;
    const retry = () => this.setState({ hasFailed: false });
    return <PlainPage title={t('page_broken_title')} text={t('page_broken_text')} retry={retry} />;
  }
}
