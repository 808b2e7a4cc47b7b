import background from '@/assets/images/splash/background.svg';
import { SOLVANE_CLIENTS as clients, appCustomizationClient } from '@/config/build';

import { GenericSplash, type GenericSplashProps } from '../GenericSplash';
import { SplashFrame, type SplashProps } from '../SplashFrame';

import { Customize_30526 } from './30526';
import { CorvelSplash } from './corvel';
import { OmbraSplash } from './ombra';

const Customize_915 = ({ loading }: SplashProps) => <SplashFrame loading={loading} background={background} />;

export function ClientSplash(props: GenericSplashProps) {
  switch (appCustomizationClient) {
    case clients.OMBRA:
      return <OmbraSplash {...props} />;
    case clients[32860]:
      return <CorvelSplash {...props} />;
    case clients[915]:
      return <Customize_915 {...props} />;
    default:
      return (
        <GenericSplash {...props}>
          <Customize_30526 />
        </GenericSplash>
      );
  }
}
