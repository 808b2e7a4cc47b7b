import { createDrawerNavigator } from '@react-navigation/drawer';

import { DashboardScreen } from '@/screens/dashboard/DashboardScreen';
import { SideMenuScreen } from '@/screens/dashboard/menu/SideMenuScreen';
import { layout } from '@/theme/layout';

const Drawer = createDrawerNavigator();

const Dashboard = () => (
  <Drawer.Navigator
    screenOptions={{
      headerShown: false,
      drawerType: 'front',
      drawerStyle: { width: layout.drawerWidth },
      overlayAccessibilityLabel: 'Close menu',
    }}
    drawerContent={(props) => <SideMenuScreen {...props} />}
  >
    <Drawer.Screen name="Feed" component={DashboardScreen} />
  </Drawer.Navigator>
);

export const screens = { Dashboard };
