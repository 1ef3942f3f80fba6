export interface AppRequiredVersion {
  id: string;
  /** "ANDROID" or "IOS". */
  operatingSystem: string;
  /** Major, minor and patch number, with dots. Without it every version will do. */
  requiredVersion?: string;
}

const partsOf = (version: string) => [0, 1, 2].map((part) => parseInt(version.split('.')[part] ?? '', 10));

/**
 * Whether an installed version may still be used. A part that is no number is never enough where it decides.
 */
export function isValidAppVersion(
  requiredVersions: AppRequiredVersion[] | undefined,
  installedVersion: string,
  operatingSystem: string,
): boolean {
  const required = requiredVersions?.find(
    (version) => version.operatingSystem === operatingSystem.toUpperCase(),
  )?.requiredVersion;
  if (required == null) return true;
  const [major, minor, patch] = partsOf(installedVersion) as [number, number, number];
  const [leastMajor, leastMinor, leastPatch] = partsOf(required) as [number, number, number];
  return (
    major > leastMajor ||
    (major === leastMajor && (minor > leastMinor || (minor === leastMinor && patch >= leastPatch)))
  );
}
