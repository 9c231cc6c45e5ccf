export const ConfigurationSection = () => null;
