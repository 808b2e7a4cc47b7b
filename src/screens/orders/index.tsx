import type { ComponentType } from 'react';

import type { Exchange } from './exchanges/exchange';
import { bse } from './exchanges/bse';
import { icex } from './exchanges/icex';
import { nse } from './exchanges/nse';
import { BseSIPForm } from './buy/BseSIPForm';
import { IcexSIPForm } from './buy/IcexSIPForm';
import { Lumpsum } from './buy/Lumpsum';
import { OfferScreen } from './buy/OfferScreen';
import { OffersScreen } from './buy/OffersScreen';
import { PurchaseScreen } from './buy/PurchaseScreen';
import { CheckoutScreen } from './cart/CheckoutScreen';
import { HoldingsScreen } from './holdings/HoldingsScreen';
import { LogScreen } from './log/LogScreen';
import { CreateMandateScreen } from './mandates/CreateMandateScreen';
import { MandateListScreen } from './mandates/MandateListScreen';
import { RegisteredClientsScreen } from './mandates/RegisteredClientsScreen';
import { ExchangeMenuScreen } from './menu/ExchangeMenuScreen';
import { mfuScreens } from './mfu';
import { BseTransfer } from './move/BseTransfer';
import { IcexTransfer } from './move/IcexTransfer';
import { MoveScreen } from './move/MoveScreen';
import { NseCheckoutScreen } from './nse/NseCheckoutScreen';
import { NseLogScreen } from './nse/NseLogScreen';
import { NseLumpsum } from './nse/NseLumpsum';
import { NseMoveScreen } from './nse/NseMoveScreen';
import { NseSaleScreen } from './nse/NseSaleScreen';
import { NseSIPForm } from './nse/NseSIPForm';
import { HeldSchemesScreen } from './schemes/HeldSchemesScreen';
import { SchemeWaysScreen } from './schemes/SchemeWaysScreen';
import { SearchScreen } from './schemes/SearchScreen';
import { TopSchemesScreen } from './schemes/TopSchemesScreen';
import { SaleScreen } from './sell/SaleScreen';

/** A screen that several exchanges share, for one of them. */
const of = <Kind extends Exchange>(exchange: Kind, Screen: ComponentType<{ exchange: Kind }>): ComponentType =>
  function ExchangeScreen() {
    return <Screen exchange={exchange} />;
  };

export const screens = {
  BSEInvestNow: of(bse, ExchangeMenuScreen),
  BuySelectClient: of(bse, SchemeWaysScreen),
  VuvodoRiTopScheme: of(bse, TopSchemesScreen),
  VuvodoRiExistingScheme: of(bse, HeldSchemesScreen),
  SearchAllScheme: of(bse, SearchScreen),
  BuyAddToCart: () => <PurchaseScreen exchange={bse} Lumpsum={Lumpsum} SIP={BseSIPForm} />,
  BuyNFOSelectScheme: of(bse, OffersScreen),
  BuyNFOAddToCart: of(bse, OfferScreen),
  SellSelectClient: () => <HoldingsScreen exchange={bse} exit={bse.exits.sale} />,
  SellAddToCart: of(bse, SaleScreen),
  TransferSelectClient: () => <HoldingsScreen exchange={bse} exit={bse.exits.move} />,
  TransferAddToCard: () => <MoveScreen exchange={bse} Transfer={BseTransfer} />,
  BSECheckoutCart: of(bse, CheckoutScreen),
  TansactionLog: of(bse, LogScreen),
  BSEMandateList: of(bse, MandateListScreen),
  CreateMandate: CreateMandateScreen,
  BSENomineeList: of(bse, RegisteredClientsScreen),

  ICEXInvestNow: of(icex, ExchangeMenuScreen),
  ICEXBuySelectClient: of(icex, SchemeWaysScreen),
  ICEXVuvodoRiTopScheme: of(icex, TopSchemesScreen),
  ICEXVuvodoRiExistingScheme: of(icex, HeldSchemesScreen),
  ICEXSearchAllScheme: of(icex, SearchScreen),
  ICEXBuyAddToCart: () => <PurchaseScreen exchange={icex} Lumpsum={Lumpsum} SIP={IcexSIPForm} />,
  ICEXBuyNFOSelectScheme: of(icex, OffersScreen),
  ICEXBuyNFOAddToCart: of(icex, OfferScreen),
  ICEXSellSelectClient: () => <HoldingsScreen exchange={icex} exit={icex.exits.sale} />,
  ICEXSellAddToCart: of(icex, SaleScreen),
  ICEXTransferSelectClient: () => <HoldingsScreen exchange={icex} exit={icex.exits.move} />,
  ICEXTransferAddToCard: () => <MoveScreen exchange={icex} Transfer={IcexTransfer} />,
  ICEXCheckoutCart: of(icex, CheckoutScreen),
  ICEXTansactionLog: of(icex, LogScreen),

  NSEInvestNow: of(nse, ExchangeMenuScreen),
  BuySelectClientNSE: of(nse, SchemeWaysScreen),
  VuvodoRiTopSchemeNSE: of(nse, TopSchemesScreen),
  VuvodoRiExistingSchemeNSE: of(nse, HeldSchemesScreen),
  SearchAllSchemeNSE: of(nse, SearchScreen),
  BuyAddToCartNSE: () => <PurchaseScreen exchange={nse} Lumpsum={NseLumpsum} SIP={NseSIPForm} />,
  SellSelectClientNSE: () => <HoldingsScreen exchange={nse} exit={nse.exits.sale} />,
  SellAddToCartNSE: NseSaleScreen,
  TransferSelectClientNSE: () => <HoldingsScreen exchange={nse} exit={nse.exits.move} />,
  TransferAddToCardNSE: NseMoveScreen,
  NSECheckoutCart: NseCheckoutScreen,
  TansactionLogNSE: NseLogScreen,

  ...mfuScreens,
};
