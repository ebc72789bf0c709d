import { CtaImage } from 'content/media';
import type { ContentCta } from 'core/content';
import { ProductSettingsTile } from 'design/tiles';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import type { ComponentProps } from 'react';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';

type Props = Partial<ComponentProps<typeof ProductSettingsTile>> & { cta: ContentCta };

const picture = { width: 36, height: 36 };

/** Renders a button of the surrounding pod as a row with a picture. */
export function CmsProductSettingsTile({ cta: { key, text = '', url }, onPress, ...tile }: Props) {
  const handleURL = useKOVAURLHandler();
  const testID = `${toAnalyticsElement(text)}-tile`;
  const follow = () => handleURL({ id: key, type: ValidAppActions.OPEN_IN_APP, url });

  return (
    <ProductSettingsTile
      title={text}
      image={<CtaImage ctaKey={key} style={picture} testID={`${testID}-image`} />}
      onPress={onPress ?? follow}
      testID={testID}
      {...tile}
    />
  );
}
