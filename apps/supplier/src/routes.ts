import { lazyScreen, type RouteEntry, type RouteTable, type Screen } from '@zv/host';
import { Root } from './Root';

/** Drawn behind Android's status bar, with dark icons in it. */
const fullScreen = (component: Screen): RouteEntry => ({
  component,
  android: { fullScreen: true, isTextBlack: true },
});

/** All screens. They open each other by these names. */
export const routes: RouteTable = {
  _globalConfig: {},
  // Session
  Root: fullScreen(Root),
  // Shared
  Test: lazyScreen(() => import('./features/showcase/Test').then(m => m.Test)),
  WebScene: lazyScreen(() => import('./ui/web/WebScene').then(m => m.WebScene)),
  ZVSelectionList: lazyScreen(() =>
    import('./features/showcase/ZVSelectionList').then(m => m.ZVSelectionList),
  ),
  WebViewLite: fullScreen(lazyScreen(() => import('./ui/web/WebViewLite').then(m => m.WebViewLite))),
  // Orders, delivery and distribution
  DistributionOrder: lazyScreen(() =>
    import('./features/distribution/DistributionOrder').then(m => m.DistributionOrder),
  ),
  LockGoods: lazyScreen(() => import('./features/distribution/LockGoods').then(m => m.LockGoods)),
  DistributionDetail: lazyScreen(() =>
    import('./features/distribution/DistributionDetail').then(m => m.DistributionDetail),
  ),
  DeliverySignIn: lazyScreen(() =>
    import('./features/orders/booking/DeliverySignIn').then(m => m.DeliverySignIn),
  ),
  StockUp: lazyScreen(() => import('./features/stockUp/StockUp').then(m => m.StockUp)),
  OrderComment: lazyScreen(() => import('./features/orders/OrderComment').then(m => m.OrderComment)),
  OrderStocked: lazyScreen(() => import('./features/orders/OrderStocked').then(m => m.OrderStocked)),
  ReservationPort: lazyScreen(() =>
    import('./features/orders/booking/ReservationPort').then(m => m.ReservationPort),
  ),
  SearchOrderGoods: lazyScreen(() =>
    import('./features/orders/booking/SearchOrderGoods').then(m => m.SearchOrderGoods),
  ),
  // Bills, receipts and loans
  BillManager: lazyScreen(() => import('./features/bills/BillManager').then(m => m.BillManager)),
  BillDetail: lazyScreen(() => import('./features/bills/BillDetail').then(m => m.BillDetail)),
  Receipt: lazyScreen(() => import('./features/receipts/Receipt').then(m => m.Receipt)),
  StorageReceiptDetails: lazyScreen(() =>
    import('./features/receipts/stockIn/StorageReceiptDetails').then(m => m.StorageReceiptDetails),
  ),
  ReceiptDetailPriceAdjust: lazyScreen(() =>
    import('./features/receipts/adjustments/ReceiptDetailPriceAdjust').then(m => m.ReceiptDetailPriceAdjust),
  ),
  ReceiptCompensationDetail: fullScreen(
    lazyScreen(() =>
      import('./features/receipts/compensation/ReceiptCompensationDetail').then(
        m => m.ReceiptCompensationDetail,
      ),
    ),
  ),
  ReceiptDetailService: lazyScreen(() =>
    import('./features/receipts/service/ReceiptDetailService').then(m => m.ReceiptDetailService),
  ),
  NewReceiptDetailService: lazyScreen(() =>
    import('./features/receipts/service/NewReceiptDetailService').then(m => m.NewReceiptDetailService),
  ),
  ReceiptServiceList: fullScreen(
    lazyScreen(() =>
      import('./features/receipts/service/ReceiptServiceList').then(m => m.ReceiptServiceList),
    ),
  ),
  NewReceiptServiceList: lazyScreen(() =>
    import('./features/receipts/service/NewReceiptServiceList').then(m => m.NewReceiptServiceList),
  ),
  HistoryServiceReceipt: lazyScreen(() =>
    import('./features/receipts/service/HistoryServiceReceipt').then(m => m.HistoryServiceReceipt),
  ),
  SettlementServiceReceipt: lazyScreen(() =>
    import('./features/receipts/service/SettlementServiceReceipt').then(m => m.SettlementServiceReceipt),
  ),
  ReturnReceiptDetail: lazyScreen(() =>
    import('./features/receipts/returns/ReturnReceiptDetail').then(m => m.ReturnReceiptDetail),
  ),
  Invoice: lazyScreen(() => import('./features/invoices/Invoice').then(m => m.Invoice)),
  InvoiceDetailInfo: lazyScreen(() =>
    import('./features/invoices/InvoiceDetailInfo').then(m => m.InvoiceDetailInfo),
  ),
  ZelvoSupplyLoan: lazyScreen(() => import('./features/loan/ZelvoSupplyLoan').then(m => m.ZelvoSupplyLoan)),
  LoanQuestion: lazyScreen(() => import('./features/loan/LoanQuestion').then(m => m.LoanQuestion)),
  LoanDetail: lazyScreen(() => import('./features/loan/LoanDetail').then(m => m.LoanDetail)),
  LoanDetailList: lazyScreen(() => import('./features/loan/LoanDetailList').then(m => m.LoanDetailList)),
  AuditStatus: lazyScreen(() => import('./features/loan/AuditStatus').then(m => m.AuditStatus)),
  LoanApply: lazyScreen(() => import('./features/loan/LoanApply').then(m => m.LoanApply)),
  Finance: lazyScreen(() => import('./features/finance/Finance').then(m => m.Finance)),
  Bill: lazyScreen(() => import('./features/finance/Bill').then(m => m.Bill)),
  AdjustRules: fullScreen(
    lazyScreen(() => import('./features/receipts/adjustments/AdjustRules').then(m => m.AdjustRules)),
  ),
  Reconciliation: fullScreen(
    lazyScreen(() => import('./features/reconciliation/Reconciliation').then(m => m.Reconciliation)),
  ),
  ReconciliationDetail: fullScreen(
    lazyScreen(() =>
      import('./features/reconciliation/ReconciliationDetail').then(m => m.ReconciliationDetail),
    ),
  ),
  // Becoming a supplier
  QualificationManagement: lazyScreen(() =>
    import('./features/qualifications/QualificationManagement').then(m => m.QualificationManagement),
  ),
  GoodsModify: lazyScreen(() => import('./features/qualifications/GoodsModify').then(m => m.GoodsModify)),
  GoodsLook: lazyScreen(() => import('./features/qualifications/GoodsLook').then(m => m.GoodsLook)),
  CertificationModify: lazyScreen(() =>
    import('./features/qualifications/CertificationModify').then(m => m.CertificationModify),
  ),
  BasicMessage: fullScreen(
    lazyScreen(() => import('./features/onboarding/steps/BasicMessage').then(m => m.BasicMessage)),
  ),
  City: fullScreen(lazyScreen(() => import('./features/onboarding/steps/City').then(m => m.City))),
  License: fullScreen(lazyScreen(() => import('./features/onboarding/steps/License').then(m => m.License))),
  OpeningPremit: fullScreen(
    lazyScreen(() => import('./features/onboarding/steps/OpeningPremit').then(m => m.OpeningPremit)),
  ),
  SubmitComplete: fullScreen(
    lazyScreen(() => import('./features/onboarding/steps/SubmitComplete').then(m => m.SubmitComplete)),
  ),
  ManageCertificate: lazyScreen(() =>
    import('./features/onboarding/steps/ManageCertificate').then(m => m.ManageCertificate),
  ),
  ManageCategory: fullScreen(
    lazyScreen(() => import('./features/onboarding/classes/ManageCategory').then(m => m.ManageCategory)),
  ),
  Entry: lazyScreen(() => import('./features/onboarding/landing/Entry').then(m => m.Entry)),
  EntryAgreement: lazyScreen(() =>
    import('./features/onboarding/landing/EntryAgreement').then(m => m.EntryAgreement),
  ),
  // Account and contracts
  Mine: lazyScreen(() => import('./features/account/Mine').then(m => m.Mine)),
  MyWallet: lazyScreen(() => import('./features/account/wallet/MyWallet').then(m => m.MyWallet)),
  MarginBalance: lazyScreen(() =>
    import('./features/account/wallet/MarginBalance').then(m => m.MarginBalance),
  ),
  ContractModify: lazyScreen(() => import('./features/contract/ContractModify').then(m => m.ContractModify)),
  ContractList: lazyScreen(() => import('./features/contract/ContractList').then(m => m.ContractList)),
  PrivacyList: lazyScreen(() => import('./features/account/privacy/PrivacyList').then(m => m.PrivacyList)),
  UserDownload: lazyScreen(() => import('./features/account/privacy/UserDownload').then(m => m.UserDownload)),
  AccountManageScene: lazyScreen(() =>
    import('./features/account/subAccounts/AccountManageScene').then(m => m.AccountManageScene),
  ),
  AddAccount: lazyScreen(() => import('./features/account/subAccounts/AddAccount').then(m => m.AddAccount)),
  SelectRoleAndCity: lazyScreen(() =>
    import('./features/account/subAccounts/SelectRoleAndCity').then(m => m.SelectRoleAndCity),
  ),
  WalkOff: lazyScreen(() => import('./features/contract/termination/WalkOff').then(m => m.WalkOff)),
  WalkOffStatus: lazyScreen(() =>
    import('./features/contract/termination/WalkOffStatus').then(m => m.WalkOffStatus),
  ),
  WalkOffDetails: lazyScreen(() =>
    import('./features/contract/termination/WalkOffDetails').then(m => m.WalkOffDetails),
  ),
  WalkOffStep: lazyScreen(() =>
    import('./features/contract/termination/WalkOffStep').then(m => m.WalkOffStep),
  ),
  Account: fullScreen(lazyScreen(() => import('./features/account/settlement/Account').then(m => m.Account))),
  QuoteDescription: lazyScreen(() =>
    import('./features/account/wallet/QuoteDescription').then(m => m.QuoteDescription),
  ),
  AccountConfirm: lazyScreen(() =>
    import('./features/account/settlement/AccountConfirm').then(m => m.AccountConfirm),
  ),
  AccountRejectDetail: lazyScreen(() =>
    import('./features/account/settlement/AccountRejectDetail').then(m => m.AccountRejectDetail),
  ),
  AccountHelp: fullScreen(
    lazyScreen(() => import('./features/account/settlement/AccountHelp').then(m => m.AccountHelp)),
  ),
  // Figures, complaints and fines
  StatisticalDetailRank: fullScreen(
    lazyScreen(() => import('./features/figures/StatisticalDetailRank').then(m => m.StatisticalDetailRank)),
  ),
  StatisticalDetail: fullScreen(
    lazyScreen(() => import('./features/figures/StatisticalDetail').then(m => m.StatisticalDetail)),
  ),
  NewCountMessage: lazyScreen(() =>
    import('./features/figures/realtime/NewCountMessage').then(m => m.NewCountMessage),
  ),
  StatisticalFine: lazyScreen(() =>
    import('./features/fines/breaches/StatisticalFine').then(m => m.StatisticalFine),
  ),
  StatisticalFeedBack: fullScreen(
    lazyScreen(() => import('./features/complaints/StatisticalFeedBack').then(m => m.StatisticalFeedBack)),
  ),
  StatisticalFeedBackList: fullScreen(
    lazyScreen(() =>
      import('./features/complaints/list/StatisticalFeedBackList').then(m => m.StatisticalFeedBackList),
    ),
  ),
  StatisticalFeedBackDetails: fullScreen(
    lazyScreen(() =>
      import('./features/complaints/list/StatisticalFeedBackDetails').then(m => m.StatisticalFeedBackDetails),
    ),
  ),
  CityDistribution: lazyScreen(() =>
    import('./features/figures/CityDistribution').then(m => m.CityDistribution),
  ),
  NewCountDetail: lazyScreen(() =>
    import('./features/figures/realtime/NewCountDetail').then(m => m.NewCountDetail),
  ),
  NewCityDistribution: lazyScreen(() =>
    import('./features/figures/NewCityDistribution').then(m => m.NewCityDistribution),
  ),
  StatisticalFineOrder: lazyScreen(() =>
    import('./features/fines/breaches/StatisticalFineOrder').then(m => m.StatisticalFineOrder),
  ),
  IndicatorsManagement: fullScreen(
    lazyScreen(() => import('./features/figures/IndicatorsManagement').then(m => m.IndicatorsManagement)),
  ),
  StarLens: lazyScreen(() => import('./StarLensPage').then(m => m.StarLensPage)),
  StarLensTarget: fullScreen(
    lazyScreen(() => import('./features/figures/StarLensTarget').then(m => m.StarLensTarget)),
  ),
  NewCountMore: lazyScreen(() =>
    import('./features/figures/realtime/NewCountMore').then(m => m.NewCountMore),
  ),
  SupplierPunish: lazyScreen(() => import('./features/fines/SupplierPunish').then(m => m.SupplierPunish)),
  AppealDetail: lazyScreen(() => import('./features/fines/AppealDetail').then(m => m.AppealDetail)),
  Appeal: lazyScreen(() => import('./features/fines/Appeal').then(m => m.Appeal)),
  PunishDetail: lazyScreen(() => import('./features/fines/PunishDetail').then(m => m.PunishDetail)),
  RedLight: lazyScreen(() => import('./features/warnings/RedLight').then(m => m.RedLight)),
  RedView: lazyScreen(() => import('./features/warnings/lightViews').then(m => m.RedView)),
  YellowView: lazyScreen(() => import('./features/warnings/lightViews').then(m => m.YellowView)),
  // Marketing, visits and messages
  More: lazyScreen(() => import('./features/home/More').then(m => m.More)),
  MarketIndex: lazyScreen(() => import('./features/marketing/MarketIndex').then(m => m.MarketIndex)),
  MarketApply: lazyScreen(() => import('./features/marketing/MarketApply').then(m => m.MarketApply)),
  DeliveryInformation: lazyScreen(() =>
    import('./features/deliveryInformation/DeliveryInformation').then(m => m.DeliveryInformation),
  ),
  DeliveryInformationEdit: lazyScreen(() =>
    import('./features/deliveryInformation/DeliveryInformationEdit').then(m => m.DeliveryInformationEdit),
  ),
  Notification: lazyScreen(() => import('./features/messages/Notification').then(m => m.Notification)),
  NotificationDetail: lazyScreen(() =>
    import('./features/messages/NotificationDetail').then(m => m.NotificationDetail),
  ),
  FAQ: lazyScreen(() => import('./features/messages/FAQ').then(m => m.FAQ)),
  Visit: lazyScreen(() => import('./features/visits/Visit').then(m => m.Visit)),
  VisitDeal: fullScreen(lazyScreen(() => import('./features/visits/VisitDeal').then(m => m.VisitDeal))),
  VisitUnDeal: fullScreen(lazyScreen(() => import('./features/visits/VisitUnDeal').then(m => m.VisitUnDeal))),
  VisitDealDetail: fullScreen(
    lazyScreen(() => import('./features/visits/VisitDealDetail').then(m => m.VisitDealDetail)),
  ),
  Feedback: fullScreen(lazyScreen(() => import('./features/feedback/Feedback').then(m => m.Feedback))),
  FeedBackList: fullScreen(
    lazyScreen(() => import('./features/feedback/FeedBackList').then(m => m.FeedBackList)),
  ),
  Marketing: fullScreen(lazyScreen(() => import('./features/marketing/Marketing').then(m => m.Marketing))),
  MarketingDetail: fullScreen(
    lazyScreen(() => import('./features/marketing/effect/MarketingDetail').then(m => m.MarketingDetail)),
  ),
  ALetter: lazyScreen(() => import('./features/messages/fixedPages').then(m => m.ALetter)),
  Material: lazyScreen(() => import('./features/messages/fixedPages').then(m => m.Material)),
  SupplierSurvey: lazyScreen(() => import('./features/messages/fixedPages').then(m => m.SupplierSurvey)),
};
