import type { NavigatorScreenParams, RouteProp } from '@react-navigation/native';

import type {
  Identifier,
  IdTagTypeEnum,
  RfidCardSchema,
  TermSchema,
} from '@/platform/backend-client';

import type { ScreenName } from '../ScreenName';

type PresentationMode = 'modal' | 'card';

/**
 * The id of the payment method that the driver has chosen. The backend names no card that he has just added: it's the
 * last one that wasn't there before. What an RFID card says in the place of an id names none.
 */
export type ChosenMethod = RfidCardSchema['payment_method'] | { notAmong: number[] };

/** What he has chosen for what the screen shows. It goes with the screen. */
interface OwnChoice {
  paymentId?: ChosenMethod;
}

/** What a payment method is chosen for, and nothing else. */
export interface ChosenFor {
  type?: 'charge' | 'unpaid charge' | 'tag' | 'plan';
  /** Of the screen that is about it, and gets the choice. The next charge and plans have no such screen. */
  screenKey?: string;
}

/** What screens take; all others take nothing. Values that come with a link are texts. */
interface ScreenParams {
  AcceptPartnerInvite: { code: string };
  AddPaymentMethod: ({ presentationMode?: PresentationMode } & ChosenFor) | undefined;
  /** At the charge point that the guest has come for. */
  AdHocChargingSteps: { evseId: Identifier };
  ChargingHistory: { shouldNavigateToMap?: boolean } | undefined;
  CompleteRfIdTagSetup: { id: string | null } & OwnChoice;
  EditRfIdTag: OwnChoice & {
    id: Identifier;
    tagType?: IdTagTypeEnum;
    shouldShowSuccessToast?: boolean;
  };
  EmbeddedWebApp: { source: string; isHtml?: boolean };
  /** For the next charge, unless told otherwise. */
  PaymentSessionMethods:
    | (ChosenFor & {
        presentationMode?: PresentationMode;
        evseId?: Identifier;
        corporateId?: number | null;
        isCrossOperator?: boolean;
        /** What pays unless that screen has another choice by now. */
        paymentId?: ChosenMethod;
      })
    | undefined;
  PendingLoginLink: { loginCode: string };
  PricesPrognosis: { evseId: Identifier; evseTariffId: Identifier; currencyId?: Identifier };
  ReadRfIdTag: { locationId: Identifier; evseId: Identifier };
  RedeemVoucher: { voucher?: string } | undefined;
  ResetPassword: { resetCode: string };
  RfId: { tagType?: IdTagTypeEnum } | undefined;
  RfIdManualCreate: OwnChoice | undefined;
  ScanQR:
    { qrCode?: string; onSuccessNavToScreen?: 'StartChargingSession' | 'ReadRfIdTag' } | undefined;
  SessionSummary: { sessionId: Identifier; shouldNavigateToMap?: boolean } & OwnChoice;
  SignUp: { email: string };
  StartChargingSession: { locationId?: Identifier; evseId: Identifier };
  TermsOfService: { term: Pick<TermSchema, 'title' | 'urls'> };
  TopUpBalance:
    | {
        paymentId?: Identifier | ChosenMethod;
        packageId?: Identifier;
        locationId?: Identifier;
        evseId?: Identifier;
        scaTransactionId?: Identifier;
      }
    | undefined;
  VerifyEmail: { emailLink: string };
  ViewTermsOfService: { termId?: string } | undefined;
  WelcomeBack: { email: string };
}

type NavigatorName =
  | 'ActiveSessionStack'
  | 'AuthDrawer'
  | 'ChargingHistoryStack'
  | 'HomeDrawer'
  | 'HomeTabs'
  | 'MyBalanceStack'
  | 'PaymentsStack'
  | 'PublicChargingDrawer'
  | 'PublicChargingStack'
  | 'RfIdStack'
  | 'SubscriptionsStack'
  | 'UserStack'
  | 'ViewTermsOfServiceStack';

type ScreenParamList = {
  [Name in Exclude<ScreenName, NavigatorName>]: Name extends keyof ScreenParams
    ? ScreenParams[Name]
    : undefined;
};

/** The way to a screen in another navigator; with `initial: false` it lies above the first one. */
type Way =
  | NavigatorScreenParams<ScreenParamList>
  | { screen: NavigatorName; params?: Way; initial?: boolean; pop?: boolean };

export type AppParamList = ScreenParamList & { [Name in NavigatorName]: Way | undefined };

/** The properties of a route's screen: `({ route }: AppScreenProps<'SignUp'>) => …`. */
export interface AppScreenProps<Name extends ScreenName> {
  route: RouteProp<AppParamList, Name>;
}
