import { link, type PodDraft } from '../../editor';

/**
 * The last part of a button's key is the product's category. `description` is the name of the
 * tile's gradient.
 */
export const newProducts: Record<string, PodDraft> = {
  '.customerProducts': {
    buttons: {
      '.lumira': {
        text: 'Orvo Lumira',
        picture: 'tvSpot',
        description: 'lumiraPrimaryGradient',
        url: link.to('CUSTOMER_PRODUCTS_NAVIGATOR', 'CUSTOMER_PRODUCTS_MODAL', {
          pageVariant: 'zuviz3.customerProducts.lumira',
          pod: '.modal',
        }),
      },
      '.tallis': {
        text: 'Orvo Tallis',
        picture: 'streamingBoxSpot',
        description: 'tvPrimaryGradient',
        url: link.to('TV_NAVIGATOR', 'TV_SCREEN'),
      },
      '.orvobrio': {
        text: 'Orvo Brio',
        picture: 'remoteSpot',
        description: 'tvPrimaryGradient',
        url: link.to('TV_NAVIGATOR', 'TV_SCREEN'),
      },
      '.broadband': {
        text: 'Orvo Broadband',
        picture: 'hubSpot',
        description: 'bbPrimaryGradient',
        url: link.site('/app/tab/broadband'),
      },
      '.mobile': {
        text: 'Orvo Mobile',
        picture: 'phoneSpot',
        description: 'mobilePrimaryGradient',
        url: link.to('MOBILE_NAVIGATOR', 'MOBILE_SCREEN'),
      },
    },
  },
};
