interface Build {
  version?: string;
  buildNumber?: string;
  environment: string;
  jsVersion: number;
}

/** 5.1.0_stage_120_4; the production's name goes without saying. */
export const versionAndEnv = ({ version = '', buildNumber = '', environment, jsVersion }: Build): string =>
  [
    version.replace('^stage', ''),
    environment === 'production' ? undefined : environment,
    buildNumber,
    jsVersion,
  ]
    .filter(part => part !== undefined)
    .join('_');
