import { useNavigation } from '@react-navigation/native';
import { PodSection, PodText } from 'content/pod';
import { DisclosureCard } from 'design/cards';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { Block } from '../pieces/Block';
import { Film } from '../pieces/Film';
import { BrandHeading } from '../pieces/Heading';
import { ShopButton } from '../pieces/ShopButton';
import { BroadbandProspectTile } from './BroadbandProspectTile';
import { getBBSwitchCarouselAccessibilityLabel } from './getBBSwitchCarouselAccessibilityLabel';

type Variant = {
  /**
   * False if there is no text below the heading. Screen readers then read the video and the heading
   * as one element.
   */
  hasText: boolean;
  stepsSection?: string;
  actionsSection: string;
  cardElement?: string;
};

const variants: Record<'britain' | 'ireland', Variant> = {
  britain: { hasText: true, actionsSection: sections.switchingInformation },
  ireland: {
    hasText: false,
    stepsSection: sections.switchingToOrvo,
    actionsSection: sections.switchingToOrvo,
    cardElement: elements.switchingFromVirginMedia,
  },
};

/**
 * Explains how to switch from another provider: a video, the steps, and buttons for details and for
 * the shop.
 */
export function BroadbandProspectSwitching({ country }: { country: keyof typeof variants }) {
  const navigation = useNavigation();
  const { hasText, stepsSection, actionsSection, cardElement } = variants[country];

  return (
    <>
      <Block podKey=".switching" accessible={!hasText}>
        <Film repeat />
        <BrandHeading testID="bb-switching" />
        {hasText && <PodText component="body" type="body2" center />}
      </Block>
      <Block podKey=".carousel" analyticsName={stepsSection} marginTopSize="l">
        {({ getSections }) =>
          getSections().map(
            ({ key, heading, body_text }, index, { length }) =>
              !!(key && heading && body_text) && (
                <BroadbandProspectTile
                  key={key}
                  sectionKey={key}
                  heading={heading}
                  description={body_text}
                  accessibilityLabel={getBBSwitchCarouselAccessibilityLabel(
                    index,
                    length,
                    heading,
                    body_text,
                  )}
                />
              ),
          )
        }
      </Block>
      <Block podKey=".switching" analyticsName={actionsSection} marginTopSize="l">
        <PodSection sectionKey=".virginMediaInfo">
          {({ getText }) => (
            <View>
              <DisclosureCard
                title={getText().heading}
                titleType="screenSubHeading"
                analyticsElement={cardElement}
                onPress={() => navigation.navigate(ScreenNames.BROADBAND_VIRGIN_MEDIA_MODAL)}
                testID="broadband-prospect-virgin-switching"
              />
            </View>
          )}
        </PodSection>
        <ShopButton analyticsElement={elements.getOrvoBroadband} />
      </Block>
    </>
  );
}
