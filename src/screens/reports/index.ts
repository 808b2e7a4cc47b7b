import { PortfolioScreen } from './portfolio/PortfolioScreen';

export const screens = {
  Portfolio: PortfolioScreen,
};
