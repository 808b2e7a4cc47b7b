import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import menu from '@/assets/images/menu.svg';
import { appVersion } from '@/api/headers';
import { BgCircleAnimation } from '@/components/BgCircleAnimation';
import { CustomButton } from '@/components/buttons';
import { Card } from '@/components/Card';
import { useDrawer } from '@/components/Drawer';
import { NavigationBar } from '@/components/NavigationBar';
import { SafeAreaComponent } from '@/components/SafeAreaComponent';
import { unreachable } from '@/components/unreachable';
import { Text } from '@/components/Text';
import { isForNewcomers } from '@/config/build';
import { refresh } from '@/session/investorRecord';
import { AppNavigator, prepareScreen } from '@/session/navigator';
import { CasUpload } from '@/shared/cas/CasUpload';

import { Birthday } from './birthday/Birthday';
import { BottomTabBar, type Tab } from './BottomTabBar';
import { dashboardStyles as styles } from './dashboardStyles';
import { GridOptionsModal, type GridTitle } from './GridOptionsModal';
import { recommendedFunds, vendrel } from './homeData';
import { HomeScroll } from './HomeScroll';
import type { HomeScreen } from './layoutProps';
import { HomeLayout } from './layouts/HomeLayout';
import { LiveIndexes } from './notices/LiveIndexes';
import { NoticeBoard } from './notices/NoticeBoard';
import { FloatingLinks } from './notices/FloatingLinks';
import { Newcomers } from './newcomers/Newcomers';
import { useOnboardingCheck } from './newcomers/useOnboardingCheck';
import { useCategory } from './recommended/useCategory';
import { useHomeData } from './useHomeData';

declare module '@/session/routes' {
  interface RouteParams {
    FinacialCalculatorUser: { isFromLogin: boolean };
  }
}

const openNotifications = () => AppNavigator.navigate('NotificationList');
const portfolioAction = () => AppNavigator.navigate('Portfolio');
const aimvaneAction = () => AppNavigator.navigate('GoalTracker');

const transactAction = () => AppNavigator.navigate('TransactDashboard');

function openFromGrid(title: GridTitle) {
  if (title === 'Research') void AppNavigator.navigate('FinacialCalculatorUser', { isFromLogin: false });
  if (title === 'Tax Package') void AppNavigator.navigate('TaxPackage');
  if (title === 'Capital Gain') void AppNavigator.navigate('CapitalGain');
}

/** Lets the navigator and the notifications know of the home screen, and opens the list that a notification asked for. */
function usePresence() {
  useEffect(() => {
    AppNavigator.isUserCameOnDashboard = true;
    if (AppNavigator.shouldOpenNotification) {
      AppNavigator.shouldOpenNotification = false;
      void openNotifications();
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
    const timer = setTimeout(() => {
      setShowDashboard(true);
      prepareScreen('Portfolio');
    }, 500);
    return () => clearTimeout(timer);
  }, []);
  return showDashboard;
}

export function DashboardScreen() {
  usePresence();
  const drawer = useDrawer();
  const showDashboard = useShowDashboard();
  const { checkData, isMissing, refreshingData, lastUpdateDate, notificationCount, records } = useHomeData();
  const checkOnboarding = useOnboardingCheck();
  const pull = () => {
    void checkData();
    checkOnboarding();
  };
  const [loadingWebview, setLoadingWebview] = useState(false);
  const [showTabBar, setShowTabBar] = useState(true);
  const [selectedTab, setSelectedTab] = useState<Tab>('Home');
  const [showMoreOptions, setShowMoreOptions] = useState(false);
  const [casUploadModal, setCasUploadModal] = useState(false);
  const { openCategory, schemes } = useCategory();
  const [self] = useState<HomeScreen>({
    setLoadingWebview,
    setShowTabBar,
    investNowAction: (categoryId) => (categoryId ? openCategory(categoryId) : void transactAction()),
    getVendrelStatus: () => refresh(vendrel()),
    getRecommendedFunds: () => refresh(recommendedFunds()),
  });
  const moreAction = useCallback(() => {
    setSelectedTab('More');
    setShowMoreOptions(true);
  }, []);

  const gridAction = (title: GridTitle) => {
    if (title === 'Upload CAS') setCasUploadModal(true);
    else openFromGrid(title);
  };

  return (
    <>
      <SafeAreaComponent>
        <View style={styles.screen} {...unreachable(schemes !== undefined)}>
          <View style={styles.whole} {...unreachable(showMoreOptions)}>
            <BgCircleAnimation
              topCircleStyle={styles.dome}
              bottomLeftCircleStyle={styles.faint}
              bottomRightCircle={styles.faint}
            />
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
            <LiveIndexes />
            <HomeScroll notices={showDashboard && <NoticeBoard />} isRefreshing={refreshingData} refresh={pull}>
              {isForNewcomers && <Newcomers />}
              {isMissing && (
                <Card
                  title="Your family’s figures could not be loaded."
                  action={<CustomButton text="Try Again" onPress={checkData} />}
                />
              )}
              <HomeLayout
                {...records}
                isOpening={!showDashboard}
                isMissing={isMissing}
                loadingWebview={loadingWebview}
                navigation={AppNavigator}
                self={self}
              />
              <Birthday />
              <Text look="note" style={styles.version}>
                Version: {appVersion} {lastUpdateDate && `\nLast Updated On: ${lastUpdateDate}`}
              </Text>
            </HomeScroll>
            {showTabBar && (
              <BottomTabBar
                tab={selectedTab}
                portfolioAction={portfolioAction}
                investNowAction={transactAction}
                aimvaneAction={aimvaneAction}
                moreAction={moreAction}
              />
            )}
            <FloatingLinks />
          </View>
          {showMoreOptions && (
            <GridOptionsModal setVisible={setShowMoreOptions} setSelectedTab={setSelectedTab} action={gridAction} />
          )}
          <CasUpload
            visible={casUploadModal}
            setVisible={setCasUploadModal}
            inputHeader="File Password (Optional)"
            buttonText="Upload File"
          />
        </View>
      </SafeAreaComponent>
      {schemes}
    </>
  );
}
