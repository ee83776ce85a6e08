import type { Ref } from 'react';
import type { ImageSourcePropType, ImageStyle, StyleProp, ViewProps } from 'react-native';
import type { StoredName } from './storage/storedValues';

// What a phone can do. The phone file, its browser twin and its stand-in for tests all keep to these shapes.
//
// Whatever is waited for ends by itself, also when the phone never answers; only a question to the borrower waits as long
// as he does. It rejects when the phone fails, unless it says here what it gives then.

export type AppPlatform = 'android' | 'ios';

/** What the phone refuses to keep or to remove is so all the same, for as long as the app runs. */
export interface KeyValue {
  get(key: StoredName): Promise<string | null>;
  set(key: StoredName, text: string): Promise<void>;
  remove(key: StoredName): Promise<void>;
  keys(): Promise<StoredName[]>;
}

/** Files of the app's private documents folder, named without a path. What is missing rejects, except in `remove`. */
export interface Files {
  exists(name: string): Promise<boolean>;
  read(name: string): Promise<string>;
  readBase64(name: string): Promise<string>;
  /** The old text stays whole until the new one is. */
  write(name: string, text: string): Promise<void>;
  writeBase64(name: string, base64: string): Promise<void>;
  remove(name: string): Promise<void>;
  rename(name: string, newName: string): Promise<void>;
  list(): Promise<string[]>;
  /** For another photo. */
  hasRoom(): Promise<boolean>;
  /** Where pictures and notifications can load the file from. */
  address(name: string): Promise<string>;
  /** Moves a picture that was just taken into the folder. */
  take(picture: Picture, name: string): Promise<void>;
  /** Saves what the server sends and gives its address; `onProgress` hears shares of 1. An error status rejects. */
  download(url: string, name: string, onProgress?: (share: number) => void): Promise<string>;
  /** Shows the file in the system's viewer for its type. */
  open(name: string, mimeType: string): Promise<void>;
}

/** Font files that come with the app, each known by a name once it is here. */
export interface Fonts {
  isHere(name: string): boolean;
  load(name: string, file: number): Promise<void>;
}

export interface DeviceSecret {
  get(key: string): Promise<string | null>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
}

interface DeviceInfo {
  brand: string;
  manufacturer: string;
  model: string;
  name: string;
  deviceId: string;
  os: string;
  osVersion: string;
  /** 0 where there is none. */
  apiLevel: number;
  appVersion: string;
}

export interface Device {
  /** The same for as long as the app stays installed; "" when the phone gives none. */
  id(): Promise<string>;
  info(): DeviceInfo;
  /** "" when the phone gives none. */
  advertisingId(): Promise<{ id: string; limited: boolean }>;
}

export interface PushMessage {
  id: string;
  data: Record<string, string>;
}

export interface LocalNotification {
  /** A notification with the id of a shown one replaces it. */
  id?: string;
  title: string;
  body: string;
  /** Address of the large picture of the opened notification. */
  picture?: string;
  /** Text of the opened notification, in place of `body`. */
  bigText?: string;
  /** Large icon: the address of a picture, or the name of one inside the app. */
  icon?: string;
  smallIcon?: 'ic_notif_white' | 'ic_launcher';
  group?: string;
  data?: Record<string, string>;
}

export interface Push {
  hasPermission(): Promise<boolean>;
  askPermission(): Promise<boolean>;
  /** Needs no permission. Rejects when the push service gives none. */
  token(): Promise<string>;
  onToken(listener: (token: string) => void): () => void;
  /** Messages that arrive while the app is open. */
  onMessage(listener: (message: PushMessage) => void | Promise<void>): () => void;
  subscribe(topic: string): Promise<void>;
  unsubscribe(topic: string): Promise<void>;
  show(notification: LocalNotification): Promise<void>;
  /** Takes away whatever it has shown. */
  clear(): Promise<void>;
  /** Call it once, before the app is drawn: closed apps are woken with it. */
  registerBackgroundTasks(
    onMessage: (message: PushMessage) => Promise<void>,
    onOpened?: (notification: LocalNotification) => Promise<void>,
  ): void;
  /** Browser only: takes messages from the local back end's event stream, as the push service brings them to a phone. */
  connectDevelopmentServer(url: string): () => void;
}

export interface DialogQuestion {
  title: string;
  message: string;
  buttons: readonly { label: string; cancel?: boolean }[];
}
/** Stays until a button is pressed, and gives its index. */
export type NativeDialog = (question: DialogQuestion) => Promise<number>;

export interface HardwareBack {
  /** The newest listener hears the key first; the first that answers true ends the round. */
  listen(listener: () => boolean): () => void;
}

export interface Connection {
  connected: boolean;
  /** "wifi", "cellular", "none", "unknown" … */
  type: string;
}
export interface Connectivity {
  /** Tells the present state at once, then each change. */
  listen(listener: (connection: Connection) => void): () => void;
  /** Asks the phone anew, as the last change that it told may be long over. One that can't tell counts as connected. */
  now(): Promise<Connection>;
}

/** `denied` may be asked again, `blocked` can only be changed in the phone's settings. */
export type Permission = 'granted' | 'denied' | 'blocked';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface Picture {
  uri: string;
  width: number;
  height: number;
}

/** Phones turn a photo the way they are held, though the app stays upright: then it isn't what the screen showed. */
export type IsSideways = (photo: Omit<Picture, 'uri'>, screen: Omit<Picture, 'uri'>) => boolean;

export interface Camera {
  /** An upright JPEG, taken without a sound. */
  takePicture(): Promise<Picture>;
}

export interface CameraFrameProps {
  ref?: Ref<Camera>;
  facing: 'front' | 'back';
  flash?: 'on' | 'off' | 'auto';
  /** The least that the picture's long side needs, in pixels; 1600 if not given. */
  longSide?: number;
  onReady?: () => void;
  onError?: () => void;
  /** Hears every reading of a barcode in view, many a second. */
  onBarcode?: (barcode: { type: string; data: string }) => void;
  /** Hears which faces are in view, several times a second; an empty list when there is none. */
  onFaces?: (faces: FaceBox[]) => void;
  /** Faces can't be found here; says why. */
  onNoFaces?: (reason: string) => void;
}

/** Where a face stands in the camera's frame, in points. */
export interface FaceBox {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Cuts first, then scales to `width` (never up), into a JPEG of its own; a photo just taken is deleted. */
export type PreparePicture = (
  photo: Picture,
  options?: {
    crop?: { x: number; y: number; width: number; height: number };
    width?: number;
    quality?: number;
    /** The photo is still needed: only `dropPicture` deletes it. */
    keeps?: true;
  },
) => Promise<Picture>;

/** Lets the borrower choose a picture file; nothing when he doesn't. */
export type ChoosePicture = () => Promise<Picture | undefined>;

/** A recognised word; place and size in pixels of the picture. */
export interface TextWord {
  text: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface TextLine extends TextWord {
  words: TextWord[];
}

export type WebFrameProps = {
  title: string;
  onLoaded?: () => void;
  onFailed?: () => void;
  /** The address after each move of the page; a browser tells only the first. */
  onMoved?: (address: string) => void;
} & ({ address: string; html?: undefined } | { html: string; address?: undefined });

export interface LowWindow {
  /** What usually stays above a form must scroll along with it, or would leave it no room. */
  isLow: boolean;
  /** Of a figure there, in one line with its label above. */
  onLayout?: ViewProps['onLayout'];
}

/** A value between two ends, chosen with one marker. */
export interface SliderTrackProps {
  label: string;
  /** The value as it is read out. */
  words: string;
  value: number;
  least: number;
  most: number;
  step: number;
  disabled?: boolean;
  color: string;
  onChange: (value: number) => void;
}

export interface PdfFrameProps {
  address: string;
  title?: string;
  onLoaded?: () => void;
  onFailed: () => void;
}

export interface DateQuestion {
  value?: number;
  minimum?: number;
  maximum?: number;
  /** Android asks for the year before the day. */
  yearFirst?: boolean;
  confirmLabel?: string;
  cancelLabel?: string;
}
/** Local midnight of the chosen day in epoch milliseconds; nothing when dismissed. */
export type PickDate = (question: DateQuestion) => Promise<number | undefined>;

export type UploadJson = (
  url: string,
  body: unknown,
  options?: { headers?: Record<string, string>; onProgress?: (share: number) => void; timeout?: number },
) => Promise<{ status: number; text: string }>;

type Values = Record<string, unknown>;

/** Install attribution. `false`: the service didn't take it. Nothing here rejects. */
export interface Attribution {
  /** Asks for the tracking permission where there is one, and waits at most 10 s for the answer. */
  start(settings: { developerKey: string; iosAppId: string }): Promise<boolean>;
  event(name: string, values: Values): Promise<boolean>;
  setCustomerId(id: string): Promise<boolean>;
  setUninstallToken(pushToken: string): Promise<boolean>;
  /** "" when there is none. */
  deviceId(): Promise<string>;
  /** Browser only: the local back end lists the calls to both services too. */
  connectDevelopmentServer(url: string): void;
}

/** Marketing analytics. `false`: the service refused the call. Nothing here throws. */
export interface Marketing {
  installedOrUpdated(): boolean;
  event(name: string, values: Values): boolean;
  login(id: string): boolean;
  updateProfile(profile: Values): boolean;
  clearIdentity(): boolean;
}

export interface PictureFrameProps {
  source?: ImageSourcePropType;
  /** Stands in for a picture that is on its way. */
  whileLoading?: ImageSourcePropType;
  resizeMode: 'contain' | 'stretch' | 'cover';
  /** Without it screen readers pass the picture over. */
  label?: string;
  style?: StyleProp<ImageStyle>;
  onError: () => void;
}
