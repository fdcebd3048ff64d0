namespace data { }
namespace ext.util { }
namespace form { }
namespace game { }
namespace main { }
namespace surface { }
