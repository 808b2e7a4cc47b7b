import { Component, type PropsWithChildren } from 'react';

import { forgetReplies } from '@/session/loginActions';
import { colors } from '@/theme/colors';
import { fontSize } from '@/theme/fontSize';
import { fonts } from '@/theme/fonts';

import { CustomButton } from './buttons';
import { NoticePage } from './NoticePage';

/** Stands around the whole app: a view that cannot be drawn leads to an apology, not to an empty screen. */
export class ErrorHandlerView extends Component<PropsWithChildren, { showError: boolean }> {
  state = { showError: false };

  static getDerivedStateFromError = () => ({ showError: true });

  restartAction = () => {
    forgetReplies();
    this.setState({ showError: false });
  };

  render() {
    if (!this.state.showError) return this.props.children;
    const font = { fontFamily: fonts.semiBold };
    return (
      <NoticePage
        title={'Oops!!\nSomething goes wrong.'}
        titleStyle={{ ...font, color: colors.appPrimaryColor, fontSize: fontSize.FourteenPoint, marginBottom: 20 }}
      >
        <CustomButton
          text="Start Again"
          textStyle={{ ...font, fontSize: fontSize.TwelvePoint }}
          onPress={this.restartAction}
        />
      </NoticePage>
    );
  }
}
