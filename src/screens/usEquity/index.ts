import { USEquityDashboardScreen } from './USEquityDashboardScreen';

export const screens = { USEquityDashboard: USEquityDashboardScreen };
