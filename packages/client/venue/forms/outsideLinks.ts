import { Linking } from "react-native";
import { openOutsideTelegram } from "../../core/share/telegram";
import { build2GisUrl, MAP_HOST } from "../vocabulary/build2GisUrl";
import { isWebUrl } from "../vocabulary/isWebUrl";

// Each tells whether something was opened. Telephone numbers go through `callPhone`.

const open = (url: string) =>
  Linking.openURL(url).then(
    () => true,
    () => false,
  );

/** Venues type these links themselves: nothing but a web address is opened. */
export const openWebUrl = async (url: string): Promise<boolean> =>
  isWebUrl(url) && (openOutsideTelegram(url) || open(url));

export const openYandexGoRoute = (lat: number, lng: number): Promise<boolean> =>
  open(`yandextaxi://route?end-lat=${lat}&end-lon=${lng}`);

/** In the map's application; without it, the web map finds the address. */
export const open2GisRoute = async (lat: number, lng: number, address: string): Promise<boolean> =>
  (await open(`dgis://${MAP_HOST}/routeSearch/rsType/car/to/${lng},${lat}`)) || openWebUrl(build2GisUrl(address));
