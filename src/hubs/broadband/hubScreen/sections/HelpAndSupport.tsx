import { broadbandHub } from 'config/copy/broadband';
import { Pod, PodText } from 'content/pod';
import { StylableSection } from 'design/press';
import { UtilityTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { useWebview } from 'webPages/screens/useWebview';
import { tilePicture } from './tilePicture';

const topics = [
  {
    ctaKey: 'zuviz3.broadbandAndTalk.broadbandHelpAndSupport',
    title: broadbandHub.bb.helpAndSupportTile.title,
    element: elements.broadbandHelp,
  },
  {
    ctaKey: 'zuviz3.broadbandAndTalk.talkHelpAndSupport',
    title: broadbandHub.talk.helpAndSupportTile.title,
    element: elements.talkHelp,
  },
];

/** Links to help with broadband and with talk. Rendered only if the CMS has both links. */
export function HelpAndSupport({ onFocusRefetch }: { onFocusRefetch(): void }) {
  const { generateWebviewNavigation } = useWebview();

  return (
    <Pod podKey=".helpAndSupport">
      {({ getCta, getCtaMedia, getCtaText, getCtaURL }) =>
        topics.every(({ ctaKey }) => getCta(ctaKey)) && (
          <StylableSection name={sections.helpSupport} marginTopSize="l" showGutter isAnimated>
            <PodText component="heading" type="body1" accessibilityRole="header" aria-level={2} />
            {topics.map(({ ctaKey, title, element }) => (
              <StylableSection
                key={ctaKey}
                name={sections.helpTile}
                onFocusRefetch={onFocusRefetch}
                marginTopSize="l"
                isAnimated
              >
                <UtilityTile
                  title={getCtaText(ctaKey) || title}
                  titleColour="bbPrimary"
                  gradientStyle="bbPrimaryGradient"
                  iconUrl={getCtaMedia(ctaKey)?.asset?.url}
                  imageStyles={tilePicture}
                  analyticsElement={element}
                  onPress={generateWebviewNavigation({
                    title: broadbandHub.helpPageHeading,
                    url: getCtaURL(ctaKey),
                    testID: `webview-${element}`,
                    enableOrvoAssistant: true,
                  })}
                  testID={`${element}-tile`}
                />
              </StylableSection>
            ))}
          </StylableSection>
        )
      }
    </Pod>
  );
}
