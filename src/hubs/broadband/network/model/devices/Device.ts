import { deviceDetails, deviceState, deviceTypes } from 'config/copy/homeWifi/devices';
import type { BroadbandDeviceType } from 'core/gateway/schema';
import { decodeCorvUnicodeString } from 'helpers/text';
import { isNotEmpty } from 'helpers/values';
import { Pause } from '../Pause';
import { hasPassed } from '../platformTime';
import { PortForwardingRules } from '../ports/PortForwardingRules';
import { Profile } from '../profiles/Profile';
import type { DeviceRecord, PrioritisationRecord } from '../records';
import { describeDowntime, type Schedule } from '../schedules/Schedule';
import { type Status, toConnectionWord } from '../status';
import { Connection } from './Connection';
import { getDeviceIcon } from './deviceIcons';
import { describeLastConnection, describePause, describePrioritisation } from './messages';

/** Anything that has joined the home network, such as a phone, a laptop or a doorbell. */
export class Device {
  readonly reference: string;
  /** As the platform sends it, with escaped characters. Show customers `displayName` instead. */
  readonly name: string;
  readonly type?: BroadbandDeviceType;
  readonly brand: string;
  readonly model: string;
  readonly operatingSystem: string;
  readonly isInternetActive: boolean;
  readonly connection: Connection;
  readonly pause: Pause;
  readonly group?: Profile;
  readonly isAssigned: boolean;
  readonly portForwardingRules: PortForwardingRules;
  readonly isPrioritisableType: boolean;
  readonly prioritisation?: PrioritisationRecord;
  /** The name of the hub or pod that the device is connected to. Set by that hub or pod. */
  connectedTo = '';
  isConnectedToExtender = false;

  constructor(record: DeviceRecord) {
    this.reference = record.reference ?? '';
    this.name = record.name || deviceState.unknownName;
    this.type = record.type ?? undefined;
    this.brand = record.brand ?? '';
    this.model = record.model ?? '';
    this.operatingSystem = record.operatingSystem ?? '';
    this.isInternetActive = record.isInternetActive ?? false;
    // The reference is the MAC address too, and is always sent.
    const macAddress = record.connection?.macAddress || record.reference;
    this.connection = new Connection({ ...record.connection, macAddress });
    this.pause = new Pause(record.pause);
    this.group = record.group ? new Profile(record.group) : undefined;
    this.isAssigned = !!record.group?.reference;
    this.portForwardingRules = new PortForwardingRules(record.portForwardingRules);
    this.isPrioritisableType = record.isPrioritisableType ?? false;
    this.prioritisation = record.prioritisation ?? undefined;
  }

  setConnectedTo(name: string) {
    this.connectedTo = this.isInternetActive ? name : deviceState.notApplicable;
  }

  setIsConnectedToExtender(isConnected: boolean) {
    this.isConnectedToExtender = isConnected;
  }

  get displayName() {
    return decodeCorvUnicodeString(this.name);
  }

  /** Such as "Games console". */
  get typeName() {
    return this.type && deviceTypes[this.type];
  }

  get icon() {
    return getDeviceIcon(this.type);
  }

  get isOnline() {
    return this.connection.isOnline;
  }

  get isWiredConnection() {
    return this.connection.isWiredConnection;
  }

  get connectionType() {
    return this.isInternetActive
      ? this.connection.connectionTypeDisplay
      : deviceState.notApplicable;
  }

  get isPaused() {
    return this.pause.isPaused;
  }

  get isIndefinitelyPaused() {
    return this.isPaused && !this.pause.hasEnd;
  }

  get isPausedOrDowntime() {
    return this.pause.isPausedOrDowntime;
  }

  /**
   * Depends on the profile's downtime. A paused profile hides its downtime, which then keeps a device
   * off the Wi-Fi that has been woken on its own.
   */
  get isDowntimeActive() {
    const { group, pause } = this;
    return !!group && (group.isDowntimeActive || (group.isPaused && pause.isDowntime));
  }

  get activeDowntime() {
    return this.isDowntimeActive ? this.group?.schedules.activeDowntime : undefined;
  }

  get isPrioritised() {
    return isNotEmpty(this.prioritisation) && !hasPassed(this.prioritisation.endsAt);
  }

  get numberOfPortForwardingRules() {
    return this.portForwardingRules.size;
  }

  get hasPortForwardingRules() {
    return this.numberOfPortForwardingRules > 0;
  }

  isAssignedToGroup(reference: string) {
    return this.group?.reference === reference;
  }

  get status(): Status {
    const word = toConnectionWord(this.connection.status);
    if (this.isPaused) return `paused-${word}`;
    if (this.isDowntimeActive) return `downtime-${word}`;
    return this.isPrioritised ? `prioritised-${word}` : word;
  }

  get lastConnectedMessage() {
    return describeLastConnection(this.connection.lastConnected, new Date());
  }

  get pauseMessage() {
    return this.isPausedOrDowntime ? describePause(this.pause, new Date()) : undefined;
  }

  get prioritisedMessage() {
    return this.prioritisation && describePrioritisation(this.prioritisation, new Date());
  }

  downtimeMessage(schedule?: Schedule) {
    return describeDowntime(schedule);
  }

  /** Returns the device's status as one line, such as "Paused until 19:35". Decodes all names. */
  getConnectionSubtitleMessage(showConnectionPoint = true, now = new Date()) {
    if (this.isPaused) return describePause(this.pause, now);
    if (this.activeDowntime) return describeDowntime(this.activeDowntime);
    if (this.prioritisation && this.isPrioritised) {
      return describePrioritisation(this.prioritisation, now);
    }
    if (!this.isOnline) return describeLastConnection(this.connection.lastConnected, now);
    // A device without internet access is still on the Wi-Fi, but its `connectedTo` is "N/A".
    return showConnectionPoint && this.isInternetActive
      ? deviceDetails.connectionPointDescription(decodeCorvUnicodeString(this.connectedTo))
      : deviceDetails.connected;
  }
}
