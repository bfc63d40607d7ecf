import { Redirect, useLocalSearchParams } from "expo-router";
import { dashboardAlias, routeParam } from "../../vorodaze/routes";

/** The address of the former dashboard; old links still lead there. */
export default function B2BDashboardRoute() {
  const { tab, placeId } = useLocalSearchParams();
  return <Redirect href={dashboardAlias(routeParam(tab), routeParam(placeId))} />;
}
