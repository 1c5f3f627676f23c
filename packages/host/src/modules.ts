import { NativeModules } from 'react-native';
import type { NativeConfig } from './router/types';

/** The native host as the screens see it: one typed record of its modules, each read when it is used. */
export interface HostModules {
  ZVLogin: ZVLogin;
  ZVRNStorage: ZVRNStorage;
  ZVRNDeviceInfo: ZVRNDeviceInfo;
  NativeSupport: NativeSupport;
  /** Device information as plain properties. Some hosts lack this module. */
  ZVRNDevice?: Record<string, unknown>;
  ZVRNAmp: ZVRNAmp;
  ZVRNMedia: ZVRNMedia;
  SCMMapMarker: SCMMapMarker;
  ZVUmeng: { init(): void };
  SplashScreen?: { hide(): void };
  ZVRNContainer: ZVRNContainer;
}

export const host = NativeModules as unknown as HostModules;

/** What the passport login gives. */
export interface Passport {
  ticket: string;
  phone?: string;
  [field: string]: unknown;
}

/** The passport login and the host's own loading indicator and toast. */
export interface ZVLogin {
  /** `data` is a record on iOS and its JSON text on Android. Call `openLogin`, which reads both. */
  login(): Promise<{ data: Passport | string }>;
  quitLog(): void;
  showLoading(): void;
  dismissLoading(): void;
  showToast(message: string): void;
}

/** Keeps texts under keys between runs. */
export interface ZVRNStorage {
  setItem(key: string, value: string): Promise<void>;
  getItem(key: string): Promise<string | null>;
  getItems(keys: string[]): Promise<(string | null)[]>;
}

export interface ZVRNDeviceInfo {
  getDeviceId(): Promise<string>;
  getBuildNumber(): Promise<string>;
  getVersion(): Promise<string>;
  getSystemVersion(): Promise<string>;
  getDeviceName(): Promise<string>;
}

export interface NativeSupport {
  getNet(): Promise<number>;
  getMno(): Promise<number>;
  getSN(): Promise<number>;
  getDeviceToken(callback: (token: string) => void): void;
  /** How far the phone is from a place, in metres. */
  getDistance(latitude: number, longitude: number): Promise<{ distance: number }>;
  getLocation(): Promise<{ latitude: number; longitude: number }>;
  startUploadLocation(...args: unknown[]): unknown;
  stopUploadLocation(...args: unknown[]): unknown;
  goZCVC(...args: unknown[]): unknown;
  openAppSetUp(): void;
}

export interface UpgradeInfo {
  title?: string;
  description?: string;
  url?: string;
  app_md5?: string;
  hotfix_md5?: string;
}

export interface UpgradeCheck {
  needUpgrade: boolean;
  /** 0 a new app version, 1 a hot fix of the scripts. */
  upgradeMode: number | string;
  upgradeType: unknown;
  upgradeInfo: UpgradeInfo;
}

/** Finds, downloads, verifies and installs app versions and hot fixes. */
export interface ZVRNAmp {
  checkUpgrade(
    appKey: string,
    environment: string,
    jsVersion: string,
    user: Record<string, unknown>,
  ): Promise<UpgradeCheck>;
  downloadApk(url?: string, md5?: string): Promise<{ apkURL: string }>;
  downloadBundle(url?: string, md5?: string): Promise<{ hotfixBundles: unknown }>;
  beginInstall(apkURL: string): unknown;
  beginHotfix(bundles: unknown): unknown;
  beginUpgrade(type: unknown, info: UpgradeInfo): unknown;
}

/** Takes a picture or lets the user choose one; on Android the options are passed as JSON text. */
export interface ZVRNMedia {
  /** Gives the picture's local path; fails with `code` "1000" when it is too large. */
  getPhoto(source: 'camera' | 'gallery', options: string | Record<string, unknown>): Promise<string>;
}

export interface SCMMapMarker {
  markLocation(...args: (number | string | null)[]): void;
}

export interface ContainerTarget {
  bundleName: string;
  componentName: string;
  routeName: string;
  params: Record<string, unknown>;
  nativeConfig: NativeConfig;
  /** Whether the calling container closes once the new one shows. */
  replace: boolean;
}

/** The host's navigation container: it shows one registered component of a bundle above another. */
export interface ZVRNContainer {
  prepareBundle(bundleName: string): Promise<void>;
  /** Resolves once the component is shown. If that fails, the host tells the user and the promise rejects. */
  open(target: ContainerTarget): Promise<void>;
  /** Closes the top container. The one below then gets the event `ZVContainerShown` with the result. */
  close(result?: unknown): Promise<void>;
}
