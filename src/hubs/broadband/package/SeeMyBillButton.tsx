import { billSummary } from 'config/copy/account';
import { environmentUrl } from 'config/urls';
import type { ContentCta } from 'core/content';
import { Button } from 'design/buttons';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { StyleSheet } from 'react-native';
import { useCorvNavigation } from '../network/opening';

export type BillProps = { hasBill: boolean; isBillLoading: boolean };

/** Opens the bill. Renders nothing until it is certain that the customer has one. */
export function SeeMyBillButton({ cta, hasBill, isBillLoading }: BillProps & { cta?: ContentCta }) {
  const { push } = useCorvNavigation();
  if (!cta || !hasBill || isBillLoading) return null;

  const title = cta.text || billSummary.billWebView.title;
  const navigateToBillWebView = () =>
    push(ScreenNames.WEB_VIEW_MODAL, {
      url: environmentUrl(cta.url || '/bill'),
      title,
      testID: 'bill-modal',
    });

  return (
    <Button
      type="secondary"
      text={title}
      analyticsElement={elements.seeMyBill}
      containerStyle={styles.button}
      onPress={navigateToBillWebView}
      testID="see-my-bill-cta"
    />
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: 0 } });
