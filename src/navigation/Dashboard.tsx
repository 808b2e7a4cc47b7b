/*
 * Puts the home screen and its side menu together and exports them as a route table.
 */
import { Drawer } from '@/components/Drawer';
import { DashboardScreen } from '@/screens/dashboard/DashboardScreen';
import { SideMenuScreen } from '@/screens/dashboard/menu/SideMenuScreen';
import { logScreenViewEvent } from '@/session/analytics';

/**
 * Takes no argument, so each change that the drawer reports logs the same event.
 */
const logView = () => logScreenViewEvent({ screen_name: 'Dashboard', screen_class: 'Dashboard' });

/** The home screen with the side menu in its drawer. */
const Dashboard = () => (
  <Drawer content={<SideMenuScreen />} onChange={logView}>
    <DashboardScreen />
  </Drawer>
);

export const screens = { Dashboard };
