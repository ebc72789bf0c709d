import { useNavigation } from '@react-navigation/native';
import type { ContentCta } from 'core/content';
import { Button } from 'design/buttons';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { keys } from './explanation';

/**
 * Renders buttons from the content service. The `description` of a button determines its action.
 */
export function BillButtons({ ctas = [] }: { ctas?: ContentCta[] }) {
  const { goBack } = useNavigation();
  const { pushUserToBrowser } = usePushUserToBrowser();

  function press({ description, url }: ContentCta) {
    if (description === 'close_modal') goBack();
    if (description === 'open_webview' && url) pushUserToBrowser(url);
  }

  return ctas.map((cta) => (
    <Button
      key={`${cta.key} ${cta.text}`}
      type={cta.key === keys.primaryButton ? 'primary' : 'secondary'}
      text={cta.text ?? ''}
      accessibilityLabel={cta.accessible_title}
      onPress={() => press(cta)}
      analyticsElement={cta.text}
      testID={`bill-fluctuation-journey-${cta.description}`}
    />
  ));
}
