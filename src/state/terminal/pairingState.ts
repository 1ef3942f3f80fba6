import { names } from '@/domain/names';
import type { TPVPairingStatus } from '@/domain/sales/cardReader';
import type { POSTerminalDeviceDetail } from '@/domain/sales/cardTerminal';

export interface PairingStatus {
  status: TPVPairingStatus;
  /** The error code that is shown. */
  detail?: string;
}

export interface PairingState {
  posTerminalConnectionStatus: PairingStatus;
  devicesDiscovered: POSTerminalDeviceDetail[];
  deviceToConnect?: POSTerminalDeviceDetail;
  showPosTerminalPreparationModal: boolean;
  /** The one that asks for Bluetooth. */
  showPermissionsModal: boolean;
  showDiscoveredPosTerminalDevicesModals: boolean;
  showPairingInProcessModal: boolean;
}

const connecting: PairingStatus = { status: 'CONNECTING' };

export const NOT_PAIRING: PairingState = {
  posTerminalConnectionStatus: connecting,
  devicesDiscovered: [],
  showPosTerminalPreparationModal: false,
  showPermissionsModal: false,
  showDiscoveredPosTerminalDevicesModals: false,
  showPairingInProcessModal: false,
};

/** What each action without a payload changes. */
const changes = {
  HIDE_POS_TERMINAL_PREPARATION_MODAL: { showPosTerminalPreparationModal: false },
  HIDE_PERMISSIONS_MODAL: { showPermissionsModal: false },
  HIDE_DISCOVERED_POS_TERMINAL_DEVICES_MODAL: { showDiscoveredPosTerminalDevicesModals: false },
  HIDE_PAIRING_PROCESS_MODAL: { showPairingInProcessModal: false },
  CHANGE_STATUS_TO_CONNECTING: { posTerminalConnectionStatus: connecting },
  RESET_DEVICES: { showDiscoveredPosTerminalDevicesModals: false, devicesDiscovered: [] },
  POWERED_OFF_DEVICE: { showPosTerminalPreparationModal: true, showPairingInProcessModal: false },
  POWERED_ON_DEVICE: {
    showDiscoveredPosTerminalDevicesModals: true,
    showPairingInProcessModal: false,
    showPermissionsModal: false,
    showPosTerminalPreparationModal: false,
  },
  SHOW_PERMISSIONS_MODAL: { showPermissionsModal: true },
  SHOW_POS_TERMINAL_PREPARATION_MODAL: { showPosTerminalPreparationModal: true },
  SHOW_DISCOVERED_POS_TERMINAL_DEVICES_MODAL: { showDiscoveredPosTerminalDevicesModals: true },
  CONNECT_DEVICE: {
    showDiscoveredPosTerminalDevicesModals: false,
    showPairingInProcessModal: true,
    posTerminalConnectionStatus: connecting,
  },
  PAIRING_SUCCESSFUL: { posTerminalConnectionStatus: { status: 'SUCCESS' } },
} satisfies Record<string, Partial<PairingState>>;

export const PragaBluetoothReducerActionType = {
  ...names(...(Object.keys(changes) as (keyof typeof changes)[]), 'UPDATE_DISCOVERED_DEVICES', 'SET_DEVICE_TO_CONNECT'),
  PAIRING_ERROR: 'PAIRING ERROR',
} as const;

export type PairingAction =
  | { type: keyof typeof changes }
  | { type: 'PAIRING ERROR'; payload?: string }
  | { type: 'UPDATE_DISCOVERED_DEVICES'; payload: POSTerminalDeviceDetail[] }
  | { type: 'SET_DEVICE_TO_CONNECT'; payload: POSTerminalDeviceDetail };

export function pairingReducer(state: PairingState, action: PairingAction): PairingState {
  switch (action.type) {
    case 'PAIRING ERROR':
      return { ...state, posTerminalConnectionStatus: { status: 'ERROR', detail: action.payload } };
    case 'UPDATE_DISCOVERED_DEVICES':
      // Every host hears the kit; only the one that is looking for readers takes them.
      return state.showDiscoveredPosTerminalDevicesModals ? { ...state, devicesDiscovered: action.payload } : state;
    case 'SET_DEVICE_TO_CONNECT':
      return { ...state, deviceToConnect: action.payload };
    default:
      return { ...state, ...changes[action.type] };
  }
}
