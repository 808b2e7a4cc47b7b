/**
 * Describes the firms through which members invest: contact details, appearance, and switches for
 * what the app offers under their name. `sampleDistributors` builds the list anew at each call,
 * with helpers for the parts that both firms have in common. Callers may therefore change a firm
 * in their own list without touching anyone else's. The two samples differ on purpose-relevant
 * points such as lending, equity status and an app of their own, so both sides of those cases have
 * data.
 */
export interface Look {
  loginScreen: string;
  dashboardScreen: string;
  colors: {
    primaryBgColor: string;
    secondaryBgColor: string;
    primaryTextColor: string;
    secondaryTextColor: string;
  };
}

export interface Distributor {
  /**
   * The number that requests carry as `arn_id` or `agent_id`. It is not the ARN: Kaveri Wealth has
   * id 1042 and ARN '118042'.
   */
  id: number;
  arn: string;
  firm: string;
  logo: string;
  contactPerson: string;
  email: string;
  mobile: string;
  /**
   * Free text with spaces, as it is shown, while `mobile` and `whatsApp` are ten bare digits
   * without a country code.
   */
  phone: string;
  whatsApp: string;
  website: string;
  address: string;
  /** What the firm says of itself. */
  about: string;
  /** Empty names and colours leave the build's own. */
  look: Look;
  forcesUpdate: boolean;
  hidesDayChange: boolean;
  /** The firm also has new funds, loans against funds and fixed deposits. */
  hasMoreToOffer: boolean;
  /** The firm has an agreement with the lending partner. */
  mayOfferLending: boolean;
  /** How far the firm has come with the equity partner. */
  equityStatus: 'In Progress' | 'Approved' | 'UCC Completed';
  /**
   * An empty `url` marks a banner that leads nowhere, as with banner-nominee.svg.
   */
  banners: { picture: string; url: string }[];
  /** The store pages of the distributor's own app; empty without one. */
  ownApp: { ios: string; android: string };
  socialMedia: { icon: string; url: string }[];
}

const socialMedia = (page: string) =>
  ['video', 'photos', 'messages', 'network'].map((name) => ({
    icon: `social-${name}.svg`,
    url: `https://${name}.example.com/${page}`,
  }));

/**
 * A function and not a constant, so that no two firms share the nested `colors` object; otherwise
 * colouring one would colour the other.
 */
const ownLook = (): Look => ({
  loginScreen: '',
  dashboardScreen: '',
  colors: { primaryBgColor: '', secondaryBgColor: '', primaryTextColor: '', secondaryTextColor: '' },
});

export const sampleDistributors = (): Distributor[] => [
  {
    id: 1042,
    arn: '118042',
    firm: 'Kaveri Wealth',
    logo: 'kaveri-logo.svg',
    contactPerson: 'Nandini Shenoy',
    email: 'care@kaveriwealth.example.com',
    mobile: '9845010420',
    phone: '080 4111 0420',
    whatsApp: '9845010420',
    website: 'https://kaveriwealth.example.com',
    address: '14, Sampige Road, Malleshwaram, Bengaluru 560003',
    about:
      'Kaveri Wealth has looked after the savings of Bengaluru’s families since 1998. Nandini Shenoy and her team of nine know each of their investors by name.\n\nWe recommend few funds, explain every one of them, and meet you once a year to see whether your plan still fits your life. Our advice costs you nothing: the fund houses pay us.',
    look: ownLook(),
    forcesUpdate: false,
    hidesDayChange: false,
    hasMoreToOffer: true,
    mayOfferLending: true,
    equityStatus: 'Approved',
    banners: [
      { picture: 'banner-step-up.svg', url: 'https://kaveriwealth.example.com/step-up-sip' },
      { picture: 'banner-nominee.svg', url: '' },
    ],
    ownApp: {
      ios: 'https://apps.apple.com/in/app/kaveri-wealth/id9000001043',
      android: 'https://play.google.com/store/apps/details?id=in.kaveriwealth.investor',
    },
    socialMedia: socialMedia('kaveri-wealth'),
  },
  {
    id: 2077,
    arn: '120977',
    firm: 'Ombra',
    logo: 'ombra-logo.svg',
    contactPerson: 'Cyrus Daruwala',
    email: 'hello@ombra.example.com',
    mobile: '9820020770',
    phone: '022 4002 0770',
    whatsApp: '9820020770',
    website: 'https://ombra.example.com',
    address: '3, Rustom Baug Lane, Byculla, Mumbai 400027',
    about:
      'Ombra is a small house for patient money. We plan in decades, keep your costs low and leave the noise outside.',
    look: ownLook(),
    forcesUpdate: false,
    hidesDayChange: false,
    hasMoreToOffer: false,
    mayOfferLending: false,
    equityStatus: 'UCC Completed',
    banners: [{ picture: 'banner-quiet-plan.svg', url: 'https://ombra.example.com/quiet-plan' }],
    ownApp: { ios: '', android: '' },
    socialMedia: socialMedia('ombra'),
  },
];
