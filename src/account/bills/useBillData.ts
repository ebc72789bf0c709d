import { useNavigation } from '@react-navigation/native';
import { components } from 'config/copy/components';
import { environmentUrl } from 'config/urls';
import type { BillingAccountType } from 'core/gateway/schema';
import { useAppSelector } from 'core/store';
import { selectUser } from 'core/store/userSlice';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiment } from 'telemetry/experiments/useExperiment';
import {
  type BilledAccount,
  type BilledProducts,
  billPages,
  nameBill,
  summariseBill,
} from './describeBill';

export type Bill = {
  account: BilledAccount;
  portfolio?: BilledProducts;
  billingAccountType: BillingAccountType;
};

/** Returns the text of the bill tile, and what a press on the tile opens. */
export function useBillData({ account, portfolio, billingAccountType }: Bill) {
  const { navigate } = useNavigation();
  const { isRoiCustomer } = useAppSelector(selectUser);
  const directUrl = useExperiment(ExperimentNames.ENABLE_DIRECT_URL_IN_BILL_TILE);
  const { title, page } = nameBill(portfolio, billingAccountType);
  const look = { title, gradientStyle: 'orvoPrimaryGradient' } as const;

  if (account.bills?.length === 0) {
    return {
      ...look,
      body: [components.billTile.firstBill.subtitleText],
      analyticsElement: elements.isFirstBill,
      onPress: () =>
        navigate(ScreenNames.MODAL_NAVIGATOR, { screen: ScreenNames.BILL_FLUCTUATION_MODAL }),
    };
  }

  const opensOwnPage = directUrl?.isDecisionOn || (isRoiCustomer && page === billPages.mobile);
  const path = opensOwnPage ? page : billPages.all;
  return {
    ...look,
    body: summariseBill(account),
    analyticsElement: elements.viewBill,
    onPress: () =>
      navigate(ScreenNames.WEB_VIEW_MODAL, {
        title,
        url: path && environmentUrl(path),
        testID: 'webview-bill-modal',
      }),
  };
}
