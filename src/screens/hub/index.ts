import { TransactDashboardScreen } from './TransactDashboardScreen';

export const screens = { TransactDashboard: TransactDashboardScreen };
