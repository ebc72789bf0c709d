import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import { Toggle } from 'design/choices';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { textStyles, themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { usePushUserToBrowser } from 'webPages/browser/usePushUserToBrowser';
import { getGUID, isSDKEnabled } from './sdk';
import { switchByCustomer } from './switchMeasurement';

/** Lets the customer switch network measurement off and on. */
export function UmlautOptOutScreen() {
  const styles = useThemedStyles(createStyles);
  const { pushUserToBrowser } = usePushUserToBrowser();
  const [isOn, setIsOn] = useState(false);
  const [guid, setGuid] = useState('');

  useEffect(() => {
    getGUID().then((id) => setGuid(id ?? ''));
    // An unknown state counts as on, so that the customer can still opt out.
    isSDKEnabled().then((isEnabled) => setIsOn(isEnabled ?? true));
  }, []);

  async function toggle() {
    if (await switchByCustomer(!isOn)) setIsOn(!isOn);
  }

  return (
    <CmsModal cmsKey={ScreenRegistry.UMLAUT_OPT_OUT}>
      <Pod podKey=".content" style={styles.content}>
        {({ getText }) => (
          <>
            <PodText
              component="body"
              type="markdown"
              additionalStyles={textStyles.body1}
              additionalContainerStyles={styles.flush}
              testID="umlaut-body-text"
            />
            <StylableSection name={sections.umlautToggleCollection} style={styles.row}>
              <View style={styles.label}>
                <PodText component="sub_heading" type="screenHeading" />
              </View>
              <View>
                <Toggle
                  value={isOn}
                  onValueChange={toggle}
                  label={getText().sub_heading}
                  analyticsElement={isOn ? elements.umlautToggleOff : elements.umlautToggleOn}
                  testID="umlaut-toggle-sdk"
                />
              </View>
            </StylableSection>
            <PodSection sectionKey=".guid" style={styles.guid}>
              <SectionText component="heading" type="heading2" />
              <Text type="screenSubHeading" isPII selectable>
                {guid}
              </Text>
            </PodSection>
            <StylableSection name={sections.userAction} style={styles.link}>
              <PodButton
                ctaKey=".privacy"
                type="plain"
                onPress={(url) => url && pushUserToBrowser(url)}
                containerStyle={styles.flush}
                buttonStyle={styles.flush}
                analyticsElement={elements.umlautPrivacyPolicy}
                testID="umlaut-privacy-cta"
              />
            </StylableSection>
          </>
        )}
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  content: { gap: spacing.l, paddingHorizontal: spacing.l, paddingBottom: spacing.l },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.m,
    paddingVertical: spacing.s,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.grey10,
  },
  label: { flex: 1 },
  guid: { gap: spacing.xs },
  // Cancels the margin of the button's text.
  link: { alignItems: 'flex-start', marginLeft: -spacing.s },
  flush: { marginHorizontal: 0, paddingHorizontal: 0 },
}));
