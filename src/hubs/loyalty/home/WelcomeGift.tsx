import { ActionTile } from 'content/actionCard/ActionTile';
import type { ActionNotification } from 'content/notifications/useNotification';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { ValidAppActions } from 'webPages/actions/urlAction';

const openVipTab = {
  id: 'vip-welcome-gift',
  type: ValidAppActions.REDIRECT,
  url: ScreenNames.VIP_SCREENS_NAVIGATOR,
  title: '',
};

export function WelcomeGift({ content }: { content?: ActionNotification }) {
  const styles = useThemedStyles(createStyles);
  if (!content) return null;

  return (
    <StylableSection name={sections.welcomeGift} isAnimated showGutter marginTopSize="l">
      <ActionTile
        icon="linearVip"
        // The heading and subheading are swapped, because `ActionTile` shows its subheading at the
        // top.
        subheading={content.heading}
        heading={content.subheading}
        headingTextStyle={styles.regular}
        description={content.description}
        ctaContent={openVipTab}
        analyticsElement={elements.welcomeGift}
        isLastAction
      />
    </StylableSection>
  );
}

const createStyles = themed(({ fontFamilies }) => ({
  regular: { fontFamily: fontFamilies.orvoRegular },
}));
