export {}

declare module '../routes' {
  interface EntitiesRoutes {
    SecurityCollectionETFRangeScreen: { collectionId: number }
  }

  interface FlowEvents {
    /** Only named when it starts a journey. */
    SecurityCollectionETFRangeScreen: 'details'
  }
}
