import { PodButton } from 'content/buttons';
import { Section } from 'design/press';
import { elements } from 'helpers/analyticsKeys';
import { StyleSheet } from 'react-native';
import { useCorvNavigation } from '../../../network/opening';

type Props = { ctaKey: string; section: string; testID: string };

/** Closes the whole flow and returns to the page that opened it. */
export function CloseButton({ section, ...button }: Props) {
  const { close } = useCorvNavigation();
  return (
    <Section name={section}>
      <PodButton
        {...button}
        analyticsElement={elements.close}
        onPress={close}
        containerStyle={styles.button}
      />
    </Section>
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: 0 } });
