import { Component, type PropsWithChildren } from 'react';

import { dropAlerts } from '@/platform/alert';
import { forgetReplies } from '@/session/sessionActions';

import { CustomButton } from './buttons';
import { NoticePage } from './NoticePage';

/** Stands around the whole app: a view that cannot be drawn leads to an apology, not to an empty screen. */
export class ErrorHandlerView extends Component<PropsWithChildren, { showError: boolean }> {
  state = { showError: false };

  static getDerivedStateFromError = () => ({ showError: true });

  restartAction = () => {
    dropAlerts();
    forgetReplies();
    this.setState({ showError: false });
  };

  render() {
    if (!this.state.showError) return this.props.children;
    return (
      <NoticePage title={'Oops!!\nSomething goes wrong.'} tone="brand">
        <CustomButton text="Start Again" onPress={this.restartAction} />
      </NoticePage>
    );
  }
}
