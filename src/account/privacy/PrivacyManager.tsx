import { components } from 'config/copy/components';
import { privacy } from 'config/copy/privacy';
import { Button } from 'design/buttons/Button';
import { DialogView } from 'design/focus';
import { HeaderButton } from 'design/frames/HeaderButton';
import { HeaderTitle } from 'design/frames/HeaderTitle';
import { useSafeAreaEdges } from 'design/frames/useSafeAreaEdges';
import { Cross } from 'design/icons';
import { Text } from 'design/text';
import { themed, useIsWindowShort, useThemedStyles } from 'design/theme';
import { consent } from 'platform/consent';
import { useState } from 'react';
import { Modal, ScrollView, View } from 'react-native';
import { AllOrNothing } from './AllOrNothing';
import { PurposeSwitch } from './PurposeSwitch';
import { type Purpose, purposes } from './purposes';

const texts = privacy.manager;

const cancel = () => consent.screens.answer('pmCancel');

/** Lets the customer allow or refuse each purpose. Nothing changes until they save. */
export function PrivacyManager({ vendorIds }: { vendorIds: readonly string[] }) {
  const styles = useThemedStyles(createStyles);
  const safeArea = useSafeAreaEdges();
  // Fixed buttons would leave too little room for the choices.
  const scrollsWhole = useIsWindowShort();
  const [allowed, setAllowed] = useState(() =>
    purposes.filter((purpose) => purpose.vendorIds.every((id) => vendorIds.includes(id))),
  );

  const toggle = (purpose: Purpose) =>
    setAllowed((before) =>
      before.includes(purpose) ? before.filter((other) => other !== purpose) : [...before, purpose],
    );
  const save = () =>
    consent.screens.answer(
      'saveAndExit',
      allowed.flatMap((purpose) => purpose.vendorIds),
    );

  const footer = (
    <View style={[styles.footer, !scrollsWhole && styles.margins]}>
      <AllOrNothing />
      <Button text={texts.save} onPress={save} containerStyle={styles.save} />
    </View>
  );

  return (
    <Modal aria-label={texts.title} onRequestClose={cancel}>
      <DialogView onEscape={cancel} style={[styles.screen, safeArea]} testID="privacy-manager">
        <View style={styles.header}>
          <HeaderTitle role="heading" aria-level={1} center>
            {texts.title}
          </HeaderTitle>
          <HeaderButton
            side="right"
            Icon={Cross}
            iconTestID="close-modal-icon"
            accessibilityLabel={components.modalHeader.closeButton.accessibilityLabel}
            onPress={cancel}
          />
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <Text type="body2" style={styles.introduction}>
            {texts.introduction}
          </Text>
          {purposes.map((purpose) => (
            <PurposeSwitch
              key={purpose.title}
              purpose={purpose}
              isAllowed={allowed.includes(purpose)}
              onPress={() => toggle(purpose)}
            />
          ))}
          {scrollsWhole && footer}
        </ScrollView>
        {!scrollsWhole && footer}
      </DialogView>
    </Modal>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.mainBackground },
  header: {
    justifyContent: 'center',
    minHeight: spacing['5xl'],
    paddingHorizontal: spacing['3xl'],
  },
  margins: { paddingHorizontal: spacing.m },
  content: { paddingHorizontal: spacing.m, paddingTop: spacing.s },
  introduction: { marginBottom: spacing.m },
  footer: {
    paddingTop: spacing.sm,
    paddingBottom: spacing.xs,
    borderTopWidth: 1,
    borderTopColor: colors.grey10,
  },
  save: { marginHorizontal: 0 },
}));
