import { memo, useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import menu from '@/assets/images/menu.svg';
import { appVersion } from '@/api/headers';
import { BgCircleAnimation } from '@/components/BgCircleAnimation';
import { CustomButton } from '@/components/buttons';
import { useDrawer } from '@/components/Drawer';
import { NavigationBar } from '@/components/NavigationBar';
import { refreshView } from '@/components/refreshView';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';
import { unreachable } from '@/components/unreachable';
import { Text } from '@/components/Text';
import { AppNavigator } from '@/session/navigator';

import { Announcements } from './Announcements';
import { Banners } from './Banners';
import { BottomTabBar, type Tab } from './BottomTabBar';
import { Card } from './cards/Card';
import { dashboardStyles as styles } from './dashboardStyles';
import { GridOptionsModal, type GridTitle } from './GridOptionsModal';
import type { HomeScreen } from './layoutProps';
import { DefaultDashboard } from './layouts/DefaultDashboard';
import { LiveIndexes } from './LiveIndexes';
import { useHomeData } from './useHomeData';

declare module '@/session/routes' {
  interface RouteParams {
    FinacialCalculatorUser: { isFromLogin: boolean };
  }
}

const Layout = memo(DefaultDashboard);

const openNotifications = () => AppNavigator.navigate('NotificationList');
const portfolioAction = () => AppNavigator.navigate('Portfolio');
const aimvaneAction = () => AppNavigator.navigate('GoalTracker');

function investNowAction(categoryId?: string | number) {
  if (!categoryId) AppNavigator.navigate('TransactDashboard');
}

function gridAction(title: GridTitle) {
  if (title === 'Research') AppNavigator.navigate('FinacialCalculatorUser', { isFromLogin: false });
  if (title === 'Tax Package') AppNavigator.navigate('TaxPackage');
  if (title === 'Capital Gain') AppNavigator.navigate('CapitalGain');
}

/** Lets the navigator and the notifications know of the home screen, and opens the list that a notification asked for. */
function usePresence() {
  useEffect(() => {
    AppNavigator.isUserCameOnDashboard = true;
    if (AppNavigator.shouldOpenNotification) {
      AppNavigator.shouldOpenNotification = false;
      openNotifications();
    }
    return () => {
      AppNavigator.isUserCameOnDashboard = false;
    };
  }, []);
}

/** The layout follows half a second after the screen, which opens all the sooner for it. */
function useShowDashboard() {
  const [showDashboard, setShowDashboard] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setShowDashboard(true), 500);
    return () => clearTimeout(timer);
  }, []);
  return showDashboard;
}

export function DashboardScreen() {
  usePresence();
  const drawer = useDrawer();
  const showDashboard = useShowDashboard();
  const { checkData, isMissing, refreshingData, lastUpdateDate, notificationCount, records } = useHomeData();
  const [loadingWebview, setLoadingWebview] = useState(false);
  const [showTabBar, setShowTabBar] = useState(true);
  const [selectedTab, setSelectedTab] = useState<Tab>('Home');
  const [showMoreOptions, setShowMoreOptions] = useState(false);
  const [self] = useState<HomeScreen>({
    setLoadingWebview,
    setShowTabBar,
    investNowAction,
  });
  const moreAction = useCallback(() => {
    setSelectedTab('More');
    setShowMoreOptions(true);
  }, []);

  return (
    <SafeAreaComponent>
      <View style={styles.screen}>
        <View style={styles.whole} {...unreachable(showMoreOptions)}>
          <BgCircleAnimation />
          <NavigationBar
            title="Dashboard"
            showApplogo
            leftIcon={menu}
            leftLabel="Menu"
            leftAction={drawer.open}
            showRight
            rightAction={openNotifications}
            showRightNotification
            notificationCount={notificationCount}
          />
          <ScrollView
            showsVerticalScrollIndicator={false}
            automaticallyAdjustKeyboardInsets
            keyboardDismissMode="on-drag"
            keyboardShouldPersistTaps="handled"
            refreshControl={refreshView({ refreshing: refreshingData, onRefresh: checkData })}
            contentContainerStyle={styles.column}
          >
            <LiveIndexes />
            <Announcements />
            <Banners />
            {isMissing && (
              <Card
                title="Your family’s figures could not be loaded."
                action={<CustomButton text="Try Again" buttonStyle={styles.tryAgain} onPress={checkData} />}
              />
            )}
            {showDashboard && (
              <Layout
                {...records}
                isMissing={isMissing}
                loadingWebview={loadingWebview}
                navigation={AppNavigator}
                self={self}
              />
            )}
            <Text style={styles.version}>
              Version: {appVersion} {lastUpdateDate && `Last Updated On: ${lastUpdateDate}`}
            </Text>
          </ScrollView>
          {showTabBar && (
            <BottomTabBar
              tab={selectedTab}
              portfolioAction={portfolioAction}
              investNowAction={investNowAction}
              aimvaneAction={aimvaneAction}
              moreAction={moreAction}
            />
          )}
        </View>
        {showMoreOptions && (
          <GridOptionsModal setVisible={setShowMoreOptions} setSelectedTab={setSelectedTab} action={gridAction} />
        )}
      </View>
    </SafeAreaComponent>
  );
}
