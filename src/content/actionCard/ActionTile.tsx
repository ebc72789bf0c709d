import { components } from 'config/copy/components';
import { Card, CardTopBar } from 'design/cards';
import { ThemedIcon } from 'design/icons';
import { labelOnPhones, Text, VisuallyHidden } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { isDefined } from 'helpers/values';
import { type StyleProp, type TextStyle, View } from 'react-native';
import { findActionIcon } from './actionIcons';
import { type ActionTarget, useActionPress } from './useActionPress';

export type ActionTileProps = ActionTarget & {
  /** Shown in the card's top bar. */
  subheading?: string;
  description?: string;
  /** A key of `actionIcons`. */
  icon?: string;
  isCritical?: boolean;
  /** Removes the margin below the card. */
  isLastAction?: boolean;
  headingTextStyle?: StyleProp<TextStyle>;
  analyticsElement?: string;
};

const looks = {
  critical: { gradient: 'orvoErrorGradient', icon: 'backgroundDark', bar: 'redBar', text: 'onRed' },
  normal: { gradient: 'orvoPrimaryGradient', icon: 'default', bar: 'greyBar', text: 'onGrey' },
} as const;

const { criticalLabel } = components.actionTile;

/** Renders a card that asks the customer to do something, or gives them important information. */
export function ActionTile(action: ActionTileProps) {
  const { heading, subheading = '', description, isCritical, isLastAction, position } = action;
  const styles = useThemedStyles(createStyles);
  const press = useActionPress(action);
  const look = isCritical ? looks.critical : looks.normal;
  const { name, Icon } = findActionIcon(action.icon);

  return (
    <View testID="static-action-tile">
      <Card
        accessibilityRole="button"
        accessibilityLabel={isCritical ? labelOnPhones(getCriticalLabel(action)) : undefined}
        analyticsElement={action.analyticsElement}
        analyticsPosition={isDefined(position) ? position + 1 : undefined}
        gradientStyle={look.gradient}
        noPadding
        onPress={press}
        style={!isLastAction && styles.aboveNext}
        testID="action-tile"
        topBar={
          <>
            {isCritical && <VisuallyHidden>{criticalLabel('')}</VisuallyHidden>}
            <CardTopBar
              icon={
                <ThemedIcon
                  Icon={Icon}
                  size={18}
                  state={look.icon}
                  testID={`action-tile-icon-${name}`}
                />
              }
              textContent={subheading}
              containerStyle={styles[look.bar]}
              textStyle={[styles.afterIcon, styles[look.text]]}
            />
          </>
        }
      >
        <View style={styles.body}>
          {!!heading && (
            <Text type="body2Medium" style={[styles.heading, action.headingTextStyle]}>
              {heading}
            </Text>
          )}
          <Text type="body2" isPII testID="action-tile-body">
            {description}
          </Text>
        </View>
      </Card>
    </View>
  );
}

/**
 * Returns an accessibility label that marks the card as important, because screen readers cannot
 * convey the red bar.
 */
function getCriticalLabel({ heading, subheading, description }: ActionTileProps) {
  const words = [heading, subheading, description].join(' ').replace('\n', ' ').trim();
  return criticalLabel(words);
}

const createStyles = themed(({ colors, spacing }) => ({
  aboveNext: { marginBottom: spacing.l },
  redBar: { backgroundColor: colors.criticalRed },
  greyBar: { backgroundColor: colors.grey5 },
  onRed: { color: colors.white },
  onGrey: { color: colors.grey70 },
  afterIcon: { marginLeft: spacing.m },
  body: { paddingVertical: spacing.m, paddingHorizontal: spacing.sm },
  heading: { marginBottom: spacing.s },
}));
