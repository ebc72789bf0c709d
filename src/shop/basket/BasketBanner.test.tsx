import { fireEvent, screen } from '@testing-library/react-native';
import { remoteValues } from 'platform/remoteConfig/memory';
import { renderInApp } from 'testing/renderInApp';
import { BasketBannerWrapper } from './BasketBanner';

test.each([
  [false, false, 'basket'],
  [false, true, 'basket'],
  [true, false, 'basket'],
  [true, true, 'handoff'],
])(
  'with the handoff switched on: %s, and a free trial: %s, opens the %s page',
  (isOn, containsFreeTrial, page) => {
    remoteValues.feature_flag_enable_my_orvo_tv_basket_handoff = isOn;
    const { unhandledActions } = renderInApp(<BasketBannerWrapper {...{ containsFreeTrial }} />);
    fireEvent.press(screen.getByRole('button'));
    expect(JSON.stringify(unhandledActions)).toContain(`/myorvo/tv/${page}?`);
  },
);
