import { Button, type ButtonProps } from 'design/buttons';
import { LinearGradient } from 'design/gradient';
import { gradients, leftToRight, themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { DynamicSection } from '../dynamic/sections/DynamicSection';
import { HeroLoading } from '../heroSlides/HeroCarousel';
import type { ContentHeader } from './contentHeader';
import { type HeroButtonOptions, useHeroButton } from './useHeroButton';

type Props = HeroButtonOptions &
  Pick<ButtonProps, 'accessibilityLabel' | 'accessibilityHint'> & {
    /** Only the first header is rendered. */
    heroData?: readonly ContentHeader[];
    /** Keeps space free for a header that has not loaded yet, so that the page does not jump. */
    isLoading?: boolean;
    /** Renders a grey stripe at the bottom if the hero has no button. */
    showGradientSeparator?: boolean;
    /** The second part of the button's analytics element, after the screen's name. */
    analyticsKey?: string;
    containerStyle?: StyleProp<ViewStyle>;
  };

/** The height of a picture, a heading, a line or two of text, and a button. */
const USUAL_HEIGHT = 440;

/**
 * Renders the top of a hub: the sections of its content header, and a button if there is a link.
 */
export function Hero({
  heroData,
  isLoading,
  showGradientSeparator,
  analyticsKey = elements.hero,
  accessibilityLabel,
  accessibilityHint,
  containerStyle,
  ...options
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { screen } = options;
  const header = heroData?.[0];
  const button = useHeroButton(header, options);

  if (isLoading && !heroData) return <HeroLoading height={USUAL_HEIGHT} />;
  return (
    <View style={[styles.hero, containerStyle]} testID={`${screen}-hero`}>
      {header?.content?.map((section, position) => {
        const id = section.label?._metadata?.uid ?? section.media_new?._metadata?.uid ?? position;
        const name = `${screen}-hero-content-block-${id}`;
        return (
          <View key={name} style={section.media_new && styles.media} testID={name}>
            <DynamicSection section={section} />
          </View>
        );
      })}
      {showGradientSeparator && !button && (
        <LinearGradient
          colors={gradients.greyGradientStripe}
          {...leftToRight}
          style={styles.stripe}
          testID="hero-separator"
        />
      )}
      {button && (
        <View style={styles.button}>
          <Button
            {...button}
            accessibilityLabel={accessibilityLabel}
            accessibilityHint={accessibilityHint}
            analyticsElement={`${screen}-${analyticsKey}`}
          />
        </View>
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  hero: { width: '100%' },
  media: { marginBottom: spacing.s },
  stripe: { width: '100%', height: 2 },
  button: { paddingHorizontal: spacing.m, marginBottom: spacing.s },
}));
