export * from './appTheme';
export * from './appThemeNew';
export * from './deviceMetrics';
export * from './phoneEdges';
