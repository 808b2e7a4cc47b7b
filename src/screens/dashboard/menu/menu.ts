import menu from '@/assets/images/menu.svg';
import about from '@/assets/images/sideMenu/about.svg';
import contact from '@/assets/images/sideMenu/contact.svg';
import faq from '@/assets/images/sideMenu/faq.svg';
import help from '@/assets/images/sideMenu/help.svg';
import home from '@/assets/images/sideMenu/home.svg';
import idea from '@/assets/images/sideMenu/idea.svg';
import login from '@/assets/images/sideMenu/login.svg';
import logout from '@/assets/images/sideMenu/logout.svg';
import rate from '@/assets/images/sideMenu/rate.svg';
import settings from '@/assets/images/sideMenu/settings.svg';
import share from '@/assets/images/sideMenu/share.svg';
import updates from '@/assets/images/sideMenu/updates.svg';
import whatsNew from '@/assets/images/sideMenu/whatsnew.svg';
import type { PictureSource } from '@/components/Picture';
import type { AppType, ClientContent, TitledLink } from '@/config/brand';
import { SOLVANE_CLIENTS, appTypes } from '@/config/build';
import type { LoginRecord } from '@/session/loginRecord';
import { mergeArrays } from '@/utils/lists';

export interface SideMenuEntry {
  /** Says also what a tap does, unless the entry has links of its own. */
  title: string;
  image: PictureSource;
  /** Links that unfold below the entry. */
  options?: TitledLink[];
  /** A page outside the app. */
  url?: string;
}

const base: SideMenuEntry[] = [
  { title: 'Home', image: home },
  { title: 'Help', image: help },
  { title: 'About Us', image: about },
  { title: 'Contact Us', image: contact },
  { title: 'Rate Us', image: rate },
  { title: 'Share', image: share },
  { title: 'Settings', image: settings },
  { title: 'Check for Updates', image: updates },
  { title: "What's New", image: whatsNew },
  { title: 'Logout', image: logout },
];

/** What client firms add, and the place in the list that their entries take. */
const additions: Record<string, (content: ClientContent) => [SideMenuEntry[], number]> = {
  [SOLVANE_CLIENTS[5813]]: (content) => [
    [
      { title: 'Become a Partner', image: about, options: content['Become a Partner'] },
      { title: 'Investment Idea', image: idea, options: content['Investment Idea'] },
      { title: 'Login', image: login, options: content.Login },
      { title: 'More+', image: menu, options: content.More },
      { title: 'FAQ', image: faq, url: content.FAQ },
    ],
    1,
  ],
  [SOLVANE_CLIENTS[30418]]: () => [[{ title: 'Our Team', image: about }], 4],
  [SOLVANE_CLIENTS[5537]]: ({ title = '', options }) => [[{ title, image: about, url: options?.[0]?.url }], 1],
};

export function menuEntries(appType: AppType, client: string | null, content: ClientContent = {}) {
  const list = base.filter(({ title }) => title !== "What's New" || appType === appTypes.common);
  const added = client !== null && additions[client]?.(content);
  return added ? mergeArrays(list, ...added) : list;
}

/** The client's own ways to rate. Without an address it is the app's page in the store. */
export const ratingChoices = ({ app, googleReview, webVisit }: NonNullable<ClientContent['Rate']>) => [
  { title: app.appTitle },
  { title: googleReview.googleTitle, actionTitle: googleReview.googleActionTitle, url: googleReview.googleUrl },
  { title: webVisit.webTitle, actionTitle: webVisit.webActionTitle, url: webVisit.webUrl },
];

/** What the investor sends to a friend. iOS shows the store's page beside it, so there the text has no address. */
export const shareText = (record: Partial<LoginRecord>, address: string) =>
  [
    'Hi,',
    `I am using ${record.firm_name || 'this'} app.`,
    'Following are exciting features:',
    '- Easy Portfolio Manager',
    '- Research',
    '- Vendrel',
    '- Paper-less Investments',
    '- Aimvane',
    '',
    'For more assistance contact:',
    ...[record.agent_name, record.agent_mobile_number, record.agent_email_address].filter(Boolean),
    '',
    'Install App from:',
    address,
  ]
    .join('\n')
    .trim();
