import Cart from 'lucide-react-native/icons/shopping-cart';
import { useEffect } from 'react';

import menu from '@/assets/images/menu.svg';
import { NavigationBar } from '@/components/NavigationBar';
import { setAppState } from '@/session/appState';
import { colors } from '@/theme/colors';

import { Sample, Shelf } from './Shelf';

const long = 'Aditya Sagar Large and Mid Cap Opportunities Fund, Direct Plan, Growth Option';

export function Bars() {
  useEffect(() => setAppState({ isUpdateAvailable: true }), []);
  const cart = { showRight: true, rightIcon: Cart, rightLabel: 'Cart', showRightNotification: true };
  return (
    <Shelf>
      <Sample name="Title">
        <NavigationBar title="Portfolio" />
      </Sample>
      <Sample name="Long title">
        <NavigationBar title={long} {...cart} showNotificationCount notificationCount={7} />
      </Sample>
      <Sample name="An empty cart shows its count">
        <NavigationBar title="Purchase" {...cart} showNotificationCount />
      </Sample>
      <Sample name="No count, no badge">
        <NavigationBar title="Purchase" {...cart} />
      </Sample>
      <Sample name="Home">
        <NavigationBar
          title="Home"
          showApplogo
          leftIcon={menu}
          leftLabel="Menu"
          showRight
          showRightNotification
          notificationCount={120}
        />
      </Sample>
      <Sample name="Without left button, coloured">
        <NavigationBar
          title="Thank you"
          showLeft={false}
          bgColor={colors.appPrimaryColor}
          titleTextStyle={{ color: colors.white }}
        />
      </Sample>
    </Shelf>
  );
}
