import { holdsWifiPack } from '../../homeWifi/holdings';
import { questions, rows, section, steps } from '../blocks';
import type { Journey } from '../journey';
import { links } from '../links';

export const helpArticles: Journey = {
  [links.broadbandHelp.to]: ({ customer }) => ({
    title: 'Broadband help',
    lead: 'Slow or dropping out? These three steps fix most problems.',
    picture: 'broadband',
    content: [
      steps([
        'Switch your hub off at the wall, count to ten and switch it on again.',
        'Check that both ends of the broadband cable have clicked into place.',
        'Stand the hub in the open, off the floor and away from the TV.',
      ]),
      section(
        'More on broadband',
        rows([
          // The app can neither set up nor manage an older hub.
          ...(customer?.home ? [links.setUpHub] : []),
          ...(customer && holdsWifiPack(customer) ? [links.setUpPod] : []),
          links.wifiPassword,
          links.serviceStatus,
          links.speedGuide,
        ]),
      ),
    ],
  }),

  [links.wifiPassword.to]: ({ customer }) => ({
    title: 'Find or change your WiFi password',
    lead: 'Until you change it, your password is on the label at the back of your hub.',
    picture: 'keySpot',
    content: [
      steps([
        ...(customer && !customer.home
          ? [
              'On a phone or computer that’s on your WiFi, open 192.168.0.1 in the browser.',
              'Sign in with the details on the label, and open the WiFi settings.',
            ]
          : ['Open the Broadband tab in the My Orvo app.', 'Go to your WiFi name and password.']),
        'Choose a new password. Three unrelated words make a strong one.',
        'Reconnect your devices with the new password.',
      ]),
      section(
        'Good to know',
        questions({
          'Will my devices disconnect?':
            'Yes. Each one asks for the new password once, then remembers it.',
          'How do I get the original back?':
            'Hold the reset button on your hub for ten seconds, until its light flashes.',
        }),
      ),
    ],
  }),

  '/help/articles/device-priority': () => ({
    title: 'How device priority works',
    lead: 'When everyone is online at once, your hub serves the device you choose first.',
    picture: 'speed',
    content: questions({
      'Will it make my broadband faster?':
        'No. It changes who goes first, so you’ll notice it most when your WiFi is busy.',
      'Which devices can use it?': 'Phones, tablets, computers, consoles and TVs on your WiFi.',
      'How long does it last?': 'Up to eight hours at a time. You can stop it whenever you like.',
    }),
  }),

  '/help/articles/dmz': () => ({
    title: 'About the DMZ',
    lead: 'The DMZ puts one device outside your hub’s firewall, where anyone on the internet can reach it.',
    picture: 'security',
    content: questions({
      'Do I need it?':
        'Hardly ever. Try port forwarding first: it opens only the ports that a game or app asks for.',
      'Where do I find a device’s IP address?':
        'Open the Broadband tab in the My Orvo app and choose the device. The address is among its details.',
      'How do I stay safe?':
        'Keep the device up to date, give it a strong password, and switch the DMZ off when you’ve finished.',
    }),
  }),

  '/help/articles/port-forwarding': () => ({
    title: 'About port forwarding',
    lead: 'Ports are numbered doors into your network. A rule sends whatever arrives at one to a device you choose.',
    picture: 'gaming',
    content: questions({
      'Which ports do I need?':
        'The maker of your game, camera or app lists them on its help pages.',
      'TCP or UDP?': 'Use the one the maker names. If they don’t say, leave it on TCP/UDP.',
      'Can two devices share a port?': 'Only if one uses it for TCP and the other for UDP.',
    }),
  }),

  '/help/articles/connection-tips': () => ({
    title: 'Tips for a better connection',
    lead: 'The fewer walls between a device and your hub, the better.',
    picture: 'wholeHome',
    content: steps([
      'Move your device closer to the hub, into the same room if you can.',
      'Switch its WiFi off and on again, so that it picks the strongest signal.',
      'Keep the hub in the open, away from mirrors, fish tanks and microwaves.',
    ]),
  }),

  '/help/articles/find-your-socket': () => ({
    title: 'Find your socket or fibre box',
    lead: 'It’s where the line from the street enters your home.',
    picture: 'cableSpot',
    content: [
      questions({
        'Where should I look?':
          'Low on an inside wall: in the hall, under the stairs or behind the TV. If you have an old hub, follow its cable.',
        'I have several phone sockets':
          'Use the main one. It’s a little bigger than the others, and usually closest to the front door.',
        'Mine doesn’t match any picture':
          'Count its ports, and choose the picture with as many. The shape of the plate doesn’t matter.',
      }),
      section('Still can’t find it?', rows([links.call])),
    ],
  }),

  '/help/articles/pod-will-not-connect': () => ({
    title: 'If your pod won’t connect',
    lead: 'Most often it’s just a little too far from the hub.',
    picture: 'podSpot',
    content: [
      steps([
        'Unplug the pod and take it to a socket in the same room as your hub.',
        'Wait until its light stops pulsing. That can take five minutes.',
        'Move it halfway between the hub and the room where the WiFi is weak.',
      ]),
      section('Still no luck?', rows([links.serviceStatus, links.call])),
    ],
  }),

  '/help/home/orvo-talk': ({ customer }) => ({
    title: 'Talk help',
    lead: 'Everything about your home phone.',
    picture: 'talk',
    content: [
      questions({
        'There’s no dialling tone':
          'Check that your phone is plugged into the green socket on your hub, not into the wall.',
        'How do I hear my voicemail?': `Dial ${customer?.locale === 'en-IE' ? '171' : '1571'} from your home phone. It’s free.`,
        'How do I stop nuisance calls?':
          'Switch on call screening under Product Settings. It’s free with every Talk plan.',
      }),
      rows([links.serviceStatus, links.call]),
    ],
  }),

  [links.tvHelp.to]: () => ({
    title: 'TV help',
    lead: 'Back to your programme before the kettle has boiled.',
    picture: 'livingRoom',
    content: [
      questions({
        'There’s sound but no picture':
          'Check that your TV is on the right HDMI input, then restart your box.',
        'My remote has stopped working':
          'Put in fresh batteries, then hold 1 and 3 together until the light blinks.',
        'I’ve forgotten my TV PIN': 'Choose a new one below. It works within a few minutes.',
      }),
      section(
        'More on TV',
        rows([
          links.tvPin,
          links.tvTab,
          {
            title: 'Watch on the web',
            text: 'Live channels and box sets',
            to: '/watch/live-tv',
            picture: 'playSpot',
          },
        ]),
      ),
    ],
  }),

  [links.mobileHelp.to]: ({ customer }) => ({
    title: 'Mobile help',
    lead: 'From a new SIM to a fortnight abroad.',
    picture: 'mobile',
    content: [
      questions({
        'Can I keep my number?':
          customer?.locale === 'en-IE'
            ? 'Yes. Call us with your old number, and we’ll move it to your new SIM.'
            : 'Yes. Text PAC to 65075 from your old SIM, and give us the code you get back.',
        'What happens to data I don’t use?':
          'It goes into your Stashpot, ready for a month when you need more.',
        'I’ve lost my phone':
          'Call us straight away. We’ll block your SIM and send a new one for free.',
      }),
      rows([links.call]),
    ],
  }),

  '/help/articles/playlists': () => ({
    title: 'Playlists',
    lead: 'Everything you want to watch, kept in one place.',
    picture: 'playlists',
    content: questions({
      'How do I add a show?': 'Press + on your remote. Every episode is added, old and new.',
      'Where do I find it?': 'Press Home and choose Playlist. What you watched last comes first.',
      'Can it fill up?': 'No. It’s kept online, for as long as each show is available.',
    }),
  }),

  '/help/articles/wifi-security': () => ({
    title: 'Choosing a security level',
    lead: 'Not sure? Pick WPA3-T.',
    picture: 'padlockSpot',
    content: questions({
      'What is WPA3-T?': 'The best of both: devices that know WPA3 use it, and the rest use WPA2.',
      'When should I choose WPA3?': 'When everything in your home was made in 2020 or later.',
      'When should I choose WPA2?': 'Only when an older device won’t join any other way.',
    }),
  }),

  '/help/articles/orvo-vip-faqs': () => ({
    title: 'Your questions about Orvo VIP',
    picture: 'vip',
    content: questions({
      'What does it cost?': 'Nothing. It’s our thank-you for being with us.',
      'Who can join?': 'Any account holder with Orvo TV, broadband or mobile.',
      'How do I claim a reward?': 'Open the VIP tab in the My Orvo app and pick the one you like.',
    }),
  }),
};
