export const GoogleRouteMap = undefined;
