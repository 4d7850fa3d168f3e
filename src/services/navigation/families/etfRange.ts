export {}

declare module '../routes' {
  interface EntitiesRoutes {
    SecurityCollectionETFRangeScreen: { collectionId: number }
  }

  interface FlowEvents {
    /** No screen reports this: a journey is started with it, as if the collection had reported. */
    SecurityCollectionETFRangeScreen: 'details'
  }
}
