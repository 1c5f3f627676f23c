interface Build {
  version?: string;
  buildNumber?: string;
  environment: string;
  jsVersion: number;
}

/** For example 5.1.0_stage_120_4. In production the environment's name is left out. */
export const versionAndEnv = ({ version = '', buildNumber = '', environment, jsVersion }: Build): string =>
  [
    version.replace('^stage', ''),
    environment === 'production' ? undefined : environment,
    buildNumber,
    jsVersion,
  ]
    .filter(part => part !== undefined)
    .join('_');
