import { Button } from 'design/buttons';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../../network/opening';

type Props = { helpCta: { text: string; url: string }; testID: string };

/** Opens a help page above the guide. */
export function HelpButton({ helpCta: { text, url }, testID }: Props) {
  const { navigate } = useCorvNavigation();
  const page = { url, title: text, testID: `${testID}-help-web-view` };
  return (
    <Button
      text={text}
      type="plain"
      analyticsElement={elements.help}
      onPress={() => navigate(ScreenNames.CORV_WEB_VIEW_MODAL, page)}
      testID={`${testID}-help-button`}
    />
  );
}
