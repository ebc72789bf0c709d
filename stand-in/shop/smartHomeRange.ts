/**
 * The smart-home devices on sale. Their pictures are called "<picture>Spot" and "<picture>Product".
 */
export const smartHomeRange = [
  {
    reference: 'STECH_HW_DOORBELL',
    name: 'Video doorbell',
    does: 'See who’s there, and answer from anywhere.',
    monthly: 5,
    picture: 'doorbell',
  },
  {
    reference: 'STECH_HW_INDOOR_CAMERA',
    name: 'Indoor camera',
    does: 'Look in on a room, by day or by night.',
    monthly: 3,
    picture: 'indoorCamera',
  },
  {
    reference: 'STECH_HW_OUTDOOR_CAMERA',
    name: 'Outdoor camera',
    does: 'Watch over the drive in any weather.',
    monthly: 6,
    picture: 'outdoorCamera',
  },
  {
    reference: 'STECH_HW_LEAK_SENSOR',
    name: 'Leak sensor',
    does: 'Hear of a leak at the very first drop.',
    monthly: 2,
    picture: 'leakSensor',
  },
  {
    reference: 'STECH_HW_DOOR_SENSOR',
    name: 'Door sensor',
    does: 'Know when a door or a window opens.',
    monthly: 2,
    picture: 'doorSensor',
  },
] as const;
